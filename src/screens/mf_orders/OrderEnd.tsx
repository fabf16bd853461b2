import type { Id } from '../../core/api/endpoint';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES } from '../../theme';
import { ReadOnlyModal } from '../../theme/controls/ReadOnlyModal';
import { useLook } from '../../theme/useLook';
import { PaymentModal } from './PaymentModal';
import type { PlacementEnd } from './usePlacement';

type OrderEndProps = PlacementEnd & {
  exchangeId?: Id | null;
  /** Where the exchange writes to, else the client's own address. */
  clientEmail?: string;
  /** Leads away from the form, whose order is placed. */
  onLeave: () => void;
};

/** How an order ended, until the client has read it. */
export function OrderEnd({ end, forgetEnd, exchangeId, clientEmail, onLeave }: OrderEndProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <>
      <PaymentModal
        visible={end.placed !== undefined}
        data={end.placed}
        exchangeId={exchangeId}
        clientEmail={clientEmail}
        onHideModal={forgetEnd}
        onPressInvestMore={onLeave}
      />
      <ReadOnlyModal
        visible={end.doubt !== undefined}
        theme={theme}
        image={IMAGES.WARNING}
        message={end.doubt}
        isShowBtn
        btnText={t(i18Key.OKAY_LABEL)}
        onPressOk={forgetEnd}
      />
    </>
  );
}
