import { ApiService } from '../../../core/api/ApiService';
import type { FolioOption } from '../../../core/api/families/products';
import type { Id } from '../../../core/api/endpoint';
import { callback, params, stored } from '../../../core/store/callRows';
import { isList } from '../../../core/store/success';
import { textOf } from '../../../core/utils/texts';

/** Stands for an order that opens a folio of its own. */
export const NEW_FOLIO: FolioOption = { $id: '0', FolioNo: 'New folio', DPC: null, TRXNDATE: null };

/** A first purchase has no number until the fund house gives it one, and no order can go into it till then. */
const numbered = (rows: FolioOption[]) => (isList(rows) ? rows.filter(({ FolioNo }) => textOf(FolioNo).trim()) : rows);

type FolioNumberPayload = { params: { ClientId: Id; OwnerId?: Id | null }; isHideNewFolioItem?: boolean };

/** Folios, portfolios, and the schemes that a client can switch to. */
export const folios = {
  getSwitchProductList: stored('isSwitchProductList', 'switchProductList', ApiService.getSwitchProductList),
  getSwitchInvestmentDetail: stored('isSwitchInvest', 'switchInvestData', ApiService.getSwitchInformation),
  getAllProductOwners: stored('isProductOwner', 'productOwnerAmcList', ApiService.getAllProductOwners),
  getFolioDetails: stored('isFolioDetail', 'folioDetails', ApiService.getFolioInfo),
  /** Under maintenance the graph must stop waiting, so this one ends as failed, with an empty text. */
  getGraphDetails: stored('isGraphDetailFetch', 'graphInfo', ApiService.getGraphDetails, {
    onFailure: 'alertThenTell',
    failure: (message, _, { maintenance }) => (maintenance ? '' : message),
  }),
  getFolioInvest: stored('isFolioInvest', 'newFolios', ApiService.getFolioNew, { result: numbered }),
  getInvestPortfolios: stored('isInvestPortfolio', 'investPortFolios', ApiService.getClientGoalInfo),
  getInvestUCCList: stored('isInvestUccs', 'investUccList', ApiService.getClientTradingDetails, { ok: isList }),
  getFundManager: stored('isFundManager', 'fundManager', ApiService.getFundManager),

  getFolioNumberRequest: callback((payload: FolioNumberPayload) => ApiService.getFolioNumberLists(payload.params), {
    onFailure: 'tellMaintenanceThenAlert',
    result: (rows, { isHideNewFolioItem }) => (isHideNewFolioItem ? numbered(rows) : [NEW_FOLIO, ...numbered(rows)]),
  }),
  getTradeOrderTermsNConditionRequest: callback(params(ApiService.getTradeOrderTermsAndCondition), {
    onFailure: 'tellMaintenanceThenAlert',
  }),
};
