import { ApiService } from '../../../core/api/ApiService';
import type { Page, TransactionRow } from '../../../core/api/families/reportRecords';
import type { HttpResponse } from '../../../core/api/send';
import { callback, params, stored } from '../../../core/store/callRows';
import { flag, page } from '../../../core/store/success';
import { CONST } from '../../../theme/constants';
import { totalOfSummary } from '../../wholeTotals';

/** The holdings of one member and one product type, asked anew: the first list comes with the dashboard's portfolio. */
const list = <const S extends string, const D extends string>(status: S, data: D) =>
  stored(status, data, ApiService.getClientPortFolio, { ok: flag('statusCode'), money: totalOfSummary });

const arrived = { ok: ({ status, data }: HttpResponse<Page<TransactionRow>>) => status === CONST.SUCCESS_STATUS && page(data) };

/** Holdings by product type, their transactions, and what they are filtered by. */
export const holdings = {
  getMFList: list('isMfList', 'mfListData'),
  getStocksList: list('isStocksList', 'stocksListData'),
  getFDList: list('isFdList', 'fdListData'),
  getPMSList: list('isPMSList', 'pmsListData'),
  getAIFList: list('isAifList', 'aifListData'),
  getPEList: list('isPEList', 'PEListData'),
  getUEList: list('isUEList', 'UEListData'),
  getIEList: list('isIEList', 'ieListData'),
  getNPSList: list('isNPSList', 'NPSListData'),
  getP2PList: list('isP2PList', 'p2pListData'),
  getNCDList: list('isNCDList', 'NCDListData'),
  getCBList: list('isCBList', 'CBListData'),
  getGovBondList: list('isGovBondList', 'GovBondListData'),
  getGSecList: list('isGSecList', 'gSecListData'),
  getSGBList: list('isSGBList', 'sgbListData'),
  getMLDList: list('isMLDList', 'MLDListData'),
  getStructureMLDList: list('isStructureMLD', 'structureMldData'),
  getPMSDetails: stored('isPMSDetails', 'pmsDetailsData', ApiService.getPmsDetails, { ok: flag('IsSuccess') }),

  /** Only the status and the body are kept: the rest of the response is no data. */
  getTransactionList: stored('isTransactionFetch', 'transactionsData', ApiService.getTransactions, {
    ...arrived,
    result: ({ status, data }) => ({ status, data }),
    latest: true,
  }),
  /** For whom only wants to know something of them: the list on a screen stays as it is. */
  getHoldingTransactionsRequest: callback(ApiService.getTransactions, { ...arrived, result: ({ data }) => data?.Model ?? [] }),
  getStockAndMFTransactionList: stored('isTransactionListFetch', 'stockAndMFTransactionData', ApiService.getStockAndMFTransactionList, {
    ...arrived,
    result: ({ data }) => data,
    money: true,
  }),
  getOrderList: stored('isOrdersList', 'ordersData', ApiService.getOrdersList),

  // Sorting and filtering
  getChildSortOptions: stored('isChildSortOption', 'childSortData', ApiService.getStockMfFilterData, {
    ok: flag('statusCode'),
    money: totalOfSummary,
  }),
  getFilterDataRequest: callback(params(ApiService.getStockMfFilterData), {
    onFailure: 'tellThenAlertToastOffline',
    result: answer => answer.data,
    money: totalOfSummary,
  }),
  getProductType: stored('isProductType', 'productTypeData', ApiService.getFilterData),
  getAssetType: stored('isAssetType', 'assetTypeData', ApiService.getFilterData),
  getCategoryType: stored('isCategoryType', 'categoryTypeData', ApiService.getFilterData),
  getAMCType: stored('isAmcType', 'amcTypeData', ApiService.getFilterData),
  getProductListType: stored('isProductListType', 'productListTypeData', ApiService.getFilterData),
  getFolioListType: stored('isFolioListType', 'folioTypeListData', ApiService.getFilterData),
};
