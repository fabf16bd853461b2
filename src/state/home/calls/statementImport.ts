/*
 * Covers the import of fund holdings from the code through the statement to its files, folios and
 * transactions, each step with a status flag and field of its own. The back end marks success
 * under two different names, so a row must use the check that fits its answer.
 */
import { ApiService } from '../../../core/api/ApiService';
import { callback, change, params, stored } from '../../../core/store/callRows';
import { flag } from '../../../core/store/success';

/**
 * For answers that carry `Success`; on a body that has `Status` instead it would look at the wrong
 * field.
 */
const succeeded = { ok: flag('Success') };
/**
 * `{ Status: 0 }` is refused. The import log spreads this into an object of its own, so its extra
 * options do not reach the other rows.
 */
const status1 = { ok: flag('Status') };

/** Importing fund holdings: a code is sent, and the statement comes in exchange for it. */
export const statementImport = {
  checkMFimportProcessRequest: callback(params(ApiService.getOfflineMFCentralImportStatus), { onFailure: 'tellThenAlertToastOffline' }),
  getMFCentralOtp: stored('isMFCentralOtp', 'mfCentralOtpData', ApiService.getMFCentralOtp, succeeded),
  getMFCentralCAS: change(stored('isMFCentralCAS', 'mfCentralCASData', ApiService.getMFCentralCAS, succeeded)),
  getCASImportFileLog: stored('isCASImportFileLog', 'casImportFileLogData', ApiService.getCASImportFileLog, {
    ...status1,
    keep: true,
    // Capital `Data` here, unlike the `data` of other answers. The rows are stored without their
    // wrapper.
    result: answer => answer.Data,
  }),

  readCASFiles: stored('isReadCASFiles', 'readCASData', ApiService.readCASFiles, succeeded),
  readARNList: stored('isReadARNList', 'readARNListData', ApiService.readARNList, status1),
  readFolioList: stored('isReadFolioList', 'readFolioListData', ApiService.readFolioList, status1),
  updateTransactionCAS: stored('isUpdateTransactionCAS', 'updateTransactionCASData', ApiService.updateTransactionCAS, status1),
  getCasImportSummery: stored('isCasImportSummery', 'casImportSummeryData', ApiService.getCasImportSummery, status1),
};
