import { ApiService } from '../../../core/api/ApiService';
import { stored } from '../../../core/store/callRows';
import { isList } from '../../../core/store/success';

/** What an order screen asks before an order can be placed. Every answer is stored; the screens read what it says. */
export const lookUps = {
  // The client
  getClientTradingDetails: stored('isClientTrading', 'clientTradingData', ApiService.getClientTradingDetails, { ok: isList }),
  getGoalDetailOfClient: stored('isClientGoalDetail', 'clientGoalDetail', ApiService.getClientGoalInfo),
  getRiskProfile: stored('isRiskProfileFetch', 'riskProfileData', ApiService.getRiskProfileInfo),
  getRiskProfileById: stored('isRiskProfileId', 'riskProfileIdInfo', ApiService.getRiskProfileId),

  // The scheme
  getSchemeList: stored('isSchemeList', 'schemeListData', ApiService.getSchemeList),
  getSchemePlans: stored('isSchmePlanList', 'schemePlanList', ApiService.getSchemePlans),
  getStockSearchList: stored('isStockSearchList', 'searchStockList', ApiService.getSearchStockList),
  getLiveProductRate: stored('isLiveProductRate', 'liveProductRateData', ApiService.getLiveProductsRate),
  getMinProductAmt: stored('isMinProdAmt', 'minProdAmtData', ApiService.getMinProdAmt),
  getNSEProductListByProductId: stored('isNSEProductListByProductId', 'nseProductListByProductId', ApiService.getNSEProductListByProductId),
  getMFUProductListByProductId: stored('isMFUProductListByProductId', 'mfuProductListByProductId', ApiService.getMFUProductListByProductId),
  getFrequencie: stored('isFrequencyFetch', 'frequencyData', ApiService.getFrequency),
  getNSESIPDates: stored('isNSESIPDates', 'nseSIPDates', ApiService.getNSESIPDates),

  // The payment
  getBankList: stored('isBankList', 'bankListData', ApiService.getBanks),
  getMandateList: stored('isMandateList', 'mandateListData', ApiService.getMandatesList),
  getPaymentOptions: stored('isPaymentOptionList', 'paymentOptionsData', ApiService.getPaymentOptionsList),
  getSiteTransactionDetail: stored('isSiteTransDetail', 'siteTransDetailData', ApiService.getSiteTransactionDetails),

  // What can be sold
  getRedeemInvestmentDetail: stored('isRedeemInvest', 'redeemInvestData', ApiService.getRedeemInformation),
  getRedeemTentativeSummary: stored('isRedeemTentativeSummary', 'redeemTentativeSummaryData', ApiService.getTentativeSummary),
};
