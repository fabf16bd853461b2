import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { infoOfHolding } from '../../mf_orders/openOrder';
import { OrderRow } from '../OrderRow';

/** The orders that the client may place for a holding. Who may not buy may not sell either. */
export function OrderButtons({ holding }: { holding: HoldingRow }) {
  const profile = useSelector(({ Home }) => recordOf(Home.clientProfileInfo)?.ClientProfileDetail);
  if (!profile?.IsTradeAllow) return null;

  const info = infoOfHolding(holding);
  return (
    <>
      <OrderRow orders={['BUY', 'SIP']} info={info} />
      {profile.IsRedemptionAllow && <OrderRow orders={['SELL', 'SwitchMF']} info={info} />}
    </>
  );
}
