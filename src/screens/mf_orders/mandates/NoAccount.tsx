import { IMAGES } from '../../../theme';
import { ReadOnlyModal } from '../../../theme/controls/ReadOnlyModal';
import { useLook } from '../../../theme/useLook';
import { noAccountText } from '../account/accounts';

/** Tells that a member has no trading account that could have a mandate. */
export function NoAccount({ visible, onPressOk }: { visible: boolean; onPressOk: () => void }) {
  const { theme } = useLook();
  return (
    <ReadOnlyModal
      isShowBtn
      visible={visible}
      theme={theme}
      image={IMAGES.DELETE_ICON}
      message={visible ? noAccountText() : undefined}
      btnText="OK"
      onPressOk={onPressOk}
    />
  );
}
