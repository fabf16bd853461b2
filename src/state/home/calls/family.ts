/*
 * Loads the members of a family with their trading accounts, SIPs and insurance, for the state or
 * for a single caller. Rows with `keep` leave the old data in place while new data is on its way,
 * so what reads them does not go empty on a reload.
 */
import { ApiService } from '../../../core/api/ApiService';
import { callback, params, stored } from '../../../core/store/callRows';
import { flag, isList } from '../../../core/store/success';
import { totalOfSummary } from '../../wholeTotals';

/** The family's members, their trading accounts and their insurance. */
export const family = {
  /** A failure leaves the members as they are: every member picker reads them. */
  getFamily: stored('isFamilyList', 'familyListData', ApiService.getFamilyList, {
    keep: true,
    // With status 500 this gives 500, and offline, where there is no error object, the message;
    // either lands in `statusCode`, not in the list.
    failure: (message, _payload, { error }) => (error ? error.response?.status : message),
  }),
  getFamilyInvestListRequest: callback(params(ApiService.getClientPortFolio), {
    onFailure: 'tellThenAlert',
    ok: flag('statusCode'),
    money: totalOfSummary,
  }),

  getClientUCCList: stored('isClientUcc', 'clientUccList', ApiService.getClientTradingDetailsAll, {
    keep: true,
    maintenance: [503], // asked at each return to Home: with 404 the alert would never end
    ok: isList,
    ends: ['tSuccess', 'Failed'],
  }),
  getClientTradingForProfileRequest: callback(params(ApiService.getClientTradingProfileDetails), { onFailure: 'tellThenAlert' }),
  getSIPDetailsListRequest: callback(params(ApiService.fetchSIPDetails), {
    // With a total, the list itself is the verdict, and even an empty one is truthy. Without a
    // total just an empty list passes: `[]` means no SIPs, but rows lacking their total are
    // refused.
    ok: answer => (answer?.SIPDetailReportTotal ? answer.SIPDetailList : answer?.SIPDetailList?.length === 0),
  }),
  getProfileTypeRequest: callback(params(ApiService.GetReportFieldHideShowConfig), { onFailure: 'tellMaintenance' }),

  getInsuranceDetails: stored('isInsurance', 'insuranceData', ApiService.fetchInsuranceInfo, { ok: flag('IsSuccess') }),
  getPoliciesCount: stored('isPolicyCount', 'policyCount', ApiService.getPolicyCount, {
    keep: true,
    ok: flag('IsSuccess'),
    // Drops the `IsSuccess` wrapper, so readers find `TotalPolicyCount` directly under
    // `policyCount`.
    result: answer => answer.data,
    latest: true,
  }),
  getFamilyInsuredCount: stored('isFamilyCount', 'insuredFamilyData', ApiService.getFamilyInsuredCount, { ok: flag('IsSuccess') }),
};
