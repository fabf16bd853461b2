/*
 * Answers the requests that bring holdings bought elsewhere into the portfolio. GetOTP stores a
 * reference in data.codes, GetCAS compares it and the one-time code with what was sent, and then
 * moves rows from data.statement to data.positions and logs the import. The state is shared
 * through data, so the log request sees what GetCAS added.
 */
import { rowsOf, type Answers, type Ask } from '../ask.ts';
import { localTime } from '../data/days.ts';

const done = { Status: 1, Msg: 'Done' };

/** Importing fund holdings that were bought elsewhere. */
export const statementImport: Answers = {
  'Api/MFCentral/GetOTP': ({ query, data }: Ask) => {
    const client = data.clients.find(({ PANNO, MOBILE }) => PANNO === query.pan && MOBILE === query.mobile);
    if (!client) return { Success: false, Msg: 'This PAN and mobile number are not registered together.' };
    // Each code has a reference of its own; the one before is worth nothing any more.
    const Data = `cas-${client.ID}-${Date.now()}`;
    data.codes.set('cas', Data);
    return { Success: true, Msg: 'OTP sent to your registered mobile number.', Data };
  },
  'Api/MFCentral/GetCAS': (ask: Ask) => {
    const { query, data } = ask;
    if (query.decryptcasrequest !== data.codes.get('cas'))
      return { Success: false, Msg: 'This OTP has expired. Please ask for a new one.' };
    if (query.otp !== (process.env.ONE_TIME_CODE ?? '123456')) return { Success: false, Msg: 'The OTP is not right.' };
    // Deleted only after both checks, so a mistyped OTP leaves the reference good for another try.
    data.codes.delete('cas');
    // Asking for every client leaves the choice to the family check in rowsOf: a token for 101
    // brings the rows of 101, 102 and 103, whichever ClientID was sent.
    const brought = rowsOf(
      ask,
      data.statement,
      data.clients.map(({ ID }) => ID),
    );
    data.positions.push(...brought);
    // The rows in brought are the same objects as in data.statement, so includes finds them by
    // identity. Left in, they would be added again by the next import.
    data.statement = data.statement.filter(position => !brought.includes(position));
    data.imports.unshift({ ClientId: Number(query.ClientID), AddDate: localTime() });
    return { Success: true, Msg: 'Your holdings are being imported.' };
  },
  'Api/MFCentral/GetOfflineMFCentralImportStatus': { Status: 0 },
  'Api/ImportLegacy/GETCASImportFileLog': (ask: Ask) => {
    const from = Number(ask.query.DisplayStart);
    return { Status: 1, Data: rowsOf(ask, ask.data.imports, ask.query.ClientId).slice(from, from + Number(ask.query.DisplayLength)) };
  },

  'POST Api/MFCentral/ReadCASFiles': { Success: true, Msg: 'The statement was read.' },
  'POST Api/ImportLegacy/ReadARNList': { ...done, Data: ['ARN-388001'] },
  'POST Api/ImportLegacy/ReadFolioList': (ask: Ask) => ({ ...done, Data: rowsOf(ask, ask.data.folios).map(({ FolioNo }) => FolioNo) }),
  'POST Api/ImportLegacy/UpdateTransactionCAS': done,
  'POST Api/ImportLegacy/GetCasImportSummery': ({ query }: Ask) => ({ ...done, Data: { Batch: query.Batch, Imported: 0 } }),
};
