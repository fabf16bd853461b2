import { ApiService } from '../../core/api/ApiService';
import { callback, change, params } from '../../core/store/callRows';
import { rows } from '../../core/store/success';
import { writeDay } from '../../core/utils/days';
import { EKYC_OTP_VERIFICATION_STATUS } from '../../core/utils/finance';
import { textOf } from '../../core/utils/texts';

const succeeded = { ok: (answer: { Status?: boolean | null } | undefined) => answer?.Status === true };
const options = { ok: rows };

/** The investor of a deposit. */
export type CFDClientDetails = {
  Email?: string;
  PhoneNo?: string;
  PanNo?: string;
  ClientName?: string;
  /** "F" or "M". */
  Gender?: string;
  /** "DD/MM/YYYY". */
  BirthDate: string | null;
  AddressLine1?: string;
  PinCode?: string;
  City?: string;
  State?: string;
  Country?: string;
  /** Known only once the e-KYC has told the address. */
  Area: string | null;
  siteMemberId?: number | string | null;
};

const investor = (client: Record<string, any> = {}): CFDClientDetails => ({
  Email: client.EMAIL,
  PhoneNo: textOf(client.PHONENO),
  PanNo: client.PANNO,
  ClientName: client.CLIENTNAME,
  Gender: client.GENDER,
  BirthDate: writeDay(client.BIRTHDATE) || null,
  AddressLine1: textOf(client.CORRESPONDENCEADDRESS1),
  PinCode: textOf(client.CORRESPONDENCEPINCODE),
  City: textOf(client.CORRESPONDENCECITY),
  State: textOf(client.CORRESPONDENCESTATE),
  Country: textOf(client.CORRESPONDENCECOUNTRY),
  Area: null,
  siteMemberId: client.AddUser,
});

/**
 * The application for a corporate deposit. None of its calls keeps anything in the store. Its screen gives up the first
 * two with `Abort_getClientMasterDetails` and `Abort_validatePanDashboard`.
 */
export const corporateFDCalls = {
  getClientMasterDetails: callback(params(ApiService.getClientMasterDetails), { result: investor }),
  validatePanDashboard: callback(params(ApiService.validatePanDashboard), {
    ok: answer => answer?.Status === true && answer.Success?.StrErrorCode === '200',
  }),

  getClientBankDetails: callback(params(ApiService.getClientBankDetailsSaga), succeeded),
  validateIFSCCode: callback(params(ApiService.getBankMasterDetail), { latest: true, ok: bank => bank?.ID }),

  getNomineeDetails: callback(params(ApiService.getRelationshipMaster), options),
  getClientNomineeDetails: callback(params(ApiService.getClientNomineeDetails)),
  getClientOccupationData: callback(params(ApiService.getClientOccupationData), options),
  getAnnualIncomeData: callback(params(ApiService.getAnnualIncomeData), options),
  getClientSourceOfWealthData: callback(params(ApiService.getClientSourceOfWealthData), options),
  getNatureOfBusinessData: callback(params(ApiService.getNatureOfBusinessData), { ok: answer => answer?.status === true }),

  getOTPForEKYC: callback(params(ApiService.getOTPForEKYC), {
    ...succeeded,
    onFailure: 'neverAlert',
    failure(message, _, { error }) {
      const status = error?.response?.status;
      if (error) console.error('Error while calling getOTPForEKYC', status, typeof status);
      return message;
    },
  }),
  verifyEKYCOTP: callback(params(ApiService.verifyEKYCOTP), {
    ok: answer => answer?.Success?.Status === EKYC_OTP_VERIFICATION_STATUS.SUCCESS,
  }),

  // Its screen tells a refusal from an answer that says nothing.
  insertInwardRequest: change(callback(params(ApiService.insertInwardDetails))),
  // Asked every two seconds while the client pays: an alert each time would be in his way.
  checkFDPaymentStatus: callback(params(ApiService.checkFDPaymentStatus), { onFailure: 'neverAlert', latest: true, ok: Boolean }),
  getOrderById: callback(params(ApiService.getOrderById), { latest: true, ok: Boolean }),
};
