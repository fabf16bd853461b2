import { ApiService } from '../../../core/api/ApiService';
import type { Id } from '../../../core/api/endpoint';
import { callback, change, params, stored } from '../../../core/store/callRows';
import { page } from '../../../core/store/success';

/** Bank mandates. Each exchange registers them in a call of its own, and all three share one pair of fields. */
export const mandates = {
  getMFMandates: stored('isMfMandates', 'mfMandateList', ApiService.fetchMandatesList, { ok: page }),
  getSwitchMendateList: stored('isSwitchMandates', 'switchMandatesList', ApiService.getSwitchMandates),
  createMandate: change(stored('isMandateCreated', 'createMandateData', ApiService.createMandate)),
  createNSEMandate: change(stored('isMandateCreated', 'createMandateData', ApiService.createNSEMandate)),
  createMFUMandate: change(stored('isMandateCreated', 'createMandateData', ApiService.createMFUMandate)),
  /** The distributor's exchange login, which the registration sends back. Whoever asks gets it; it is kept nowhere. */
  getUserCredentials: stored('isCredentialsFetch', null, ApiService.getUserCreds),

  getMandateTypesRequest: callback(({ params: query }: { params?: Record<string, Id> }) => ApiService.getMandateType(query), {
    onFailure: 'tellMaintenanceThenAlert',
    result: rows => rows?.map(row => ({ ...row, label: row.Name, value: row.Value })),
  }),
  getEmandateChannelTypeNSERequest: callback(params(ApiService.getEmandateChannelTypesNSE), {
    onFailure: 'tellMaintenanceThenAlert',
  }),
};
