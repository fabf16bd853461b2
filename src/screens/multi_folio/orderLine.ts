import type { Id } from '../../core/api/endpoint';
import type { InsertOrderBody } from '../../core/api/families/orderRecords';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import { onceOf } from '../mf_orders/orderLines';
import type { OpenSet } from '../mf_orders/placeOrders';
import type { FolioOrderParams } from './FolioOrderParams';
import { partOf, type Entry, type Part, type Row } from './part';

/** What the back end calls an order out of this list. */
const PLACED_FROM_LIST = 5;

type Seller = { params: FolioOrderParams; clientRisk?: Id };
/** Makes an order of a row. */
export type LineOf<E extends Entry> = (row: Row<E>, set: OpenSet, seller: Seller) => InsertOrderBody;

/** The risk of the folio's own scheme, if it is the one that the list was opened for. Of others it is not known. */
export const riskOf = ({ scriptid }: SwitchFolioRow, { buyMFInfo }: FolioOrderParams) =>
  String(scriptid) === String(buyMFInfo?.ID) ? buyMFInfo?.RiskId : undefined;

/** What redeeming a part of a folio and switching it have in common. */
export const folioLine = (
  folio: SwitchFolioRow,
  part: Part,
  none: 0 | '',
  set: OpenSet,
  { params, clientRisk }: Seller,
): InsertOrderBody => ({
  ...onceOf({ accountId: params.selectedUccId!, productId: folio.scriptid, folio: folio.Folio, dividend: '' }, set, {
    clientRisk,
    productRisk: riskOf(folio, params),
  }),
  ...partOf(folio, part, none),
  OrderType: params.orderType!,
  BuySellType: params.buySaleType!,
  OrderStatus: PLACED_FROM_LIST,
  MandateId: '',
  IsFirstInstallmentProcessed: '',
});
