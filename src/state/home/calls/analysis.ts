import { ApiService } from '../../../core/api/ApiService';
import { callback, data, params, stored } from '../../../core/store/callRows';
import { rows } from '../../../core/store/success';
import { totalOfGraph } from '../../wholeTotals';
import { withSmallPicture } from '../withSmallPicture';

/** The portfolio's analysis, the client's master record, and what is known of single funds. */
export const analysis = {
  getBenchMarkList: stored('isBenchMarkFetch', 'benchMarkList', ApiService.getBenchMarkList, { ok: rows }),
  /** Only the latest answers: another benchmark may have been picked since the one before was asked. */
  getPerformanceGraph: stored('isPerformanceGraph', 'performanceGraphData', ApiService.getPerformanceGraph, {
    ok: rows,
    latest: true,
    money: totalOfGraph,
  }),
  getHoldings: stored('isHoldingFetch', 'holdingData', ApiService.getHoldings, { ok: rows, money: true }),
  getSectorAllocation: stored('isSectorAllocation', 'sectorAllocationData', ApiService.getSecotrAllocations, { ok: rows, money: true }),
  getMarketCapital: stored('isMarketCapital', 'marketCapitalData', ApiService.getMarketCapital, { ok: rows, money: true }),

  getClientMasterDetail: stored('isClientMasterDetail', 'clientMasterData', ApiService.getClientMasterDetails, {
    result: withSmallPicture,
  }),

  // The sheets of a fund or stock
  getMFGraphDetails: stored('isMfGraphDetail', 'graphDetails', ApiService.getMfGraphDetails),
  getFundOverView: stored('isFundOverView', 'fundOverViewData', ApiService.getFundOverView),
  getAssetAllocation: stored('isAssetAllocate', 'assetAllocationData', ApiService.getAssetAllocation),
  getMarketCapitlization: stored('isMarketCapitalization', 'marketCapData', ApiService.getMarketCapitaliztion),
  getTentativeSummary: stored('isSummaryData', 'summaryData', ApiService.getTentativeSummary),

  // The research page of a fund
  getValueResearchRequest: callback(params(ApiService.getValueReserachDatabyId), { onFailure: 'tellMaintenance' }),
  getValueResearchGraphRequest: callback(data(ApiService.getValueReserachGraphData), { onFailure: 'tellMaintenance' }),
  getVRFundPDFDownloadRequest: callback(params(ApiService.getVRPDFDownloadData), { onFailure: 'tellMaintenance' }),

  /** Asked again with each change of the deposit's form: only the latest answers. */
  getFixedDepositInterestRateRequest: callback(params(ApiService.getFixedDepositInterestRate), {
    onFailure: 'tellThenAlertToastOffline',
    latest: true,
  }),
};
