/*
 * Builds the query for the first page of one holding's transactions, sorted by transaction date in
 * descending order. Without a period the range starts at 01/01/2000.
 */
import type { Id } from '../../core/api/endpoint';
import type { TransactionReportQuery } from '../../core/api/families/reportRecords';
import { dayText } from '../../core/utils/days';
import { CONST } from '../../theme/constants';
import type { Period } from './periods';

type Holding = { ScriptId?: Id | null; FolioNo?: string | null };
/**
 * A `period` never reaches the query under its own name: it is taken out first and split into
 * `fromDate` and `toDate`. What remains here is spread as it is.
 */
type Asked = Pick<TransactionReportQuery, 'clientId' | 'siteId' | 'productType' | 'pageSize'> & { period?: Period };

/** Asks for the newest transactions of one holding. */
export const transactionQuery = ({ ScriptId, FolioNo }: Holding, { period, ...asked }: Asked): TransactionReportQuery => ({
  ...asked,
  fromDate: period?.from ?? '01/01/2000',
  toDate: period?.to ?? dayText(),
  folioNo: asked.productType === CONST.PRODUCT_TYPES.MUTUAL_FUND ? FolioNo : undefined, // the back end knows only funds by folio
  schemeName: ScriptId,
  sortDirection: CONST.DESC,
  sortColumn: CONST.TRANSACTION_DATE,
  pageIndex: 0,
  transactionStatus: 2,
  assetType: 0,
  categoryType: 0,
  amc: 0,
});
