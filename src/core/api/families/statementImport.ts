import { asBody, get, post, type Id } from '../endpoint';

type Done = { Success?: boolean | null; Msg?: string | null };
type Status = { Status?: number | boolean | null; Msg?: string | null };

/** Importing the client's fund holdings from the funds' common statement service. */
export const statementImport = {
  /** `Data` of the answer goes back with the code. */
  getMFCentralOtp: get<
    { siteId?: number; pan?: string; mobile?: string; fromDate: string; toDate: string; showtype: string },
    Done & { Data?: string | null }
  >('Api/MFCentral/GetOTP', {
    query: ({ siteId, pan, mobile, fromDate, toDate, showtype }) => ({ siteId, pan, mobile, email: '', fromDate, toDate, showtype }),
  }),
  getMFCentralCAS: get<{ siteId?: number; otp: string; decryptcasrequest: string; ClientID?: Id }, Done>('Api/MFCentral/GetCAS', {
    query: ({ siteId, otp, decryptcasrequest, ClientID }) => ({ siteId, otp, decryptcasrequest, IsOffline: 1, ClientID }),
  }),
  /** `Status` 0: no import is running. */
  getOfflineMFCentralImportStatus: get<{ SiteId?: number; ClientId?: Id }, { Status?: number | string | null }>(
    'Api/MFCentral/GetOfflineMFCentralImportStatus',
    { params: true },
  ),
  getCASImportFileLog: get<
    { displayStart: number; displayLength: number; sortCol: string; sortDir: string; siteId?: number; clientId?: Id },
    Status & { Data?: { AddDate: string }[] | null }
  >('Api/ImportLegacy/GETCASImportFileLog', {
    query: ({ displayStart, displayLength, sortCol, sortDir, siteId, clientId }) => ({
      DisplayStart: displayStart,
      DisplayLength: displayLength,
      SortCol: sortCol,
      SortDir: sortDir,
      Search: '',
      SiteId: siteId,
      ClientId: clientId,
    }),
  }),

  readCASFiles: post<FormData, Done>('Api/MFCentral/ReadCASFiles', asBody),
  readARNList: post<object, Status>('Api/ImportLegacy/ReadARNList', asBody),
  readFolioList: post<object, Status>('Api/ImportLegacy/ReadFolioList', asBody),
  updateTransactionCAS: post<FormData, Status>('Api/ImportLegacy/UpdateTransactionCAS', asBody),
  getCasImportSummery: post<{ batch: Id }, Status>('Api/ImportLegacy/GetCasImportSummery', { query: ({ batch }) => ({ Batch: batch }) }),
};
