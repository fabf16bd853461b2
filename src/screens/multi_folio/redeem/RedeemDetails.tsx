/*
 * Sets up the shared folio page for redemptions. `useFolioOrder` gets the request for the folios,
 * the blank entry and the route's parameters; its result feeds the page, and the details of each
 * row get their client and banks from it. Submitting hands the hook the check, the builder of
 * order lines and the message for success.
 */
import { formatValue } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import type { Column } from '../FolioLine';
import type { FolioOrderParams } from '../FolioOrderParams';
import { FolioPage } from '../FolioPage';
import { useFolioOrder } from '../useFolioOrder';
import { RedeemFields } from './RedeemFields';
import { NO_REDEMPTION, redemptionFault, redemptionLine } from './redemption';

/**
 * The shares add up to 9, the width that FolioLine gives to its facts. The last column is price
 * times free units, 12.50 * 4000 = 50000, or a dash without a price.
 */
const COLUMNS: Column[] = [
  { title: i18Key.NAME, flex: 4, textOf: ({ DisplayName }) => DisplayName },
  { title: i18Key.CURRENT_VALUE, flex: 2, textOf: ({ CurrentValue }) => formatValue(CurrentValue) },
  { title: i18Key.FREE_MARKET_VALUE, flex: 3, textOf: ({ NAV, Free }) => (NAV ? formatValue(NAV * (Free ?? 0)) : '-') },
];

/** Redeems parts of several folios at once. */
export function RedeemDetails({ route }: { route: { params?: FolioOrderParams } }) {
  const { t } = useTranslation();
  const order = useFolioOrder(invest.getRedeemInvestmentDetailRequest, NO_REDEMPTION, route.params);
  const submit = () => order.submit({ faultOf: redemptionFault, lineOf: redemptionLine, done: t(i18Key.REDEM_ADDED_SUCCESS) });

  return (
    <FolioPage
      order={order}
      columns={COLUMNS}
      empty={t(i18Key.REDEM_NOT_FOUND)}
      onSubmit={submit}
      renderDetails={row => <RedeemFields row={row} clientId={order.clientId} banks={order.banks.banks} />}
    />
  );
}
