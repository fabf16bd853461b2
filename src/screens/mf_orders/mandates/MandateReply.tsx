import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES } from '../../../theme';
import { ReadOnlyModal } from '../../../theme/controls/ReadOnlyModal';
import { SweetAlert } from '../../../theme/controls/SweetAlert';
import { useLook } from '../../../theme/useLook';

type MandateReplyProps = {
  /** Without a remark the mandate is taken. */
  reply?: { remark?: string };
  exchange?: string;
  onAccepted: () => void;
  onClose: () => void;
};

/** What the exchange said to a mandate. The client still has to confirm one that it has taken. */
export function MandateReply({ reply, exchange = '', onAccepted, onClose }: MandateReplyProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  if (!reply) return null;
  if (reply.remark) {
    return (
      <SweetAlert
        visible
        image={IMAGES.DELETE_ICON}
        title={t(i18Key.MANDATE)}
        msg={reply.remark}
        label2={t(i18Key.OKAY_LABEL)}
        onHideModal={onClose}
      />
    );
  }
  const sender = exchange === 'BSE' ? `${t(i18Key.BY)} BSEStarMF ` : '';
  return (
    <ReadOnlyModal
      visible
      isErrorMsg
      isShowBtn
      theme={theme}
      image={IMAGES.RIGHT}
      title={t(i18Key.MANDATE)}
      message={`${t(i18Key.MANDATE_SUCCESS)} ${exchange} ${t(i18Key.EXCHANGE)}!`}
      subMessage={`${t(i18Key.AUTHENTICATE_MANDATE)} ${sender}${t(i18Key.REGISTERED_EMAIL)}`}
      btnText="OK"
      onPressOk={onAccepted}
    />
  );
}
