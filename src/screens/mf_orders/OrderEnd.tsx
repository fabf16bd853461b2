import type { Id } from '../../core/api/endpoint';
import { pop } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import { loginUser } from '../../session/selectors';
import { useFamily } from '../../session/useFamily';
import { IMAGES } from '../../theme';
import { ReadOnlyModal } from '../../theme/controls/ReadOnlyModal';
import { useLook } from '../../theme/useLook';
import { PaymentModal } from './PaymentModal';
import type { PlacementEnd } from './usePlacement';

type OrderEndProps = PlacementEnd & {
  exchangeId?: Id | null;
  /** Whose order it is: the exchange writes to him. */
  clientId: Id;
  /** Leads away from the form, whose order is placed. */
  onLeave: () => void;
};

/** How an order ended, until the client has read it. */
export function OrderEnd({ end, forgetEnd, exchangeId, clientId, onLeave }: OrderEndProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <>
      <PaymentModal
        visible={end.placed !== undefined}
        data={end.placed}
        exchangeId={exchangeId}
        clientEmail={useEmail(clientId)}
        // What was ordered must not stand here any more, ready to be ordered again.
        onHideModal={() => pop()}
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

/** Another member's address; he may have none. The client's own is known without it. */
function useEmail(clientId: Id) {
  const ownId = useSelector(state => loginUser(state)?.UserId);
  const member = useFamily().find(({ ID }) => String(ID) === String(clientId));
  return member?.EMAIL || (member && member.ID !== ownId ? '' : undefined);
}
