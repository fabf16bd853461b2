/*
 * Pins down how the account-opening document is put together from what a client typed and what the
 * back end has stored. The first test passes an empty record, so the typed values and the defaults
 * show. The second passes mostly empty arguments, so the stored values show through.
 */
import { expect, test } from 'vitest';
import { getClientMasterData } from './clientMaster';

test('the first document of a new client', () => {
  const document = getClientMasterData({}, 42, 'Asha Rao', '9820012345', 'asha@example.com', 'ABCDE1234F', '1990/05/01 00:00:00');
  expect(document).toMatchObject({ UserId: 42, MakerId: 0, SiteId: 388, NOMINEE_SOA: 'N', NOMINEE_Opt: 'N', ClientNomineeMappings: [] });
  expect(document.ClientMasterDto).toMatchObject({
    ClientId: 42,
    CLIENTCODE: null,
    MOBILE: '9820012345',
    PHONENO: '9820012345',
    GENDER: null,
    GrossIncome: 2,
    OccupationId: 1,
    PoliticallyExposed: false,
  });
  expect(document.BankDetails).toEqual([expect.objectContaining({ ID: null, AccNo: null, IsDefault: true })]);
});

test('what the back end knows stands where the client typed nothing', () => {
  const record = {
    ClientMaster: [
      { ID: 7, ClientId: 42, CLIENTNAME: 'Asha Rao', MOBILE: '9820012345', PANNO: 'ABCDE1234F', IsActive: false, GrossIncomeId: 5 },
    ],
    BankDetail: [{ ID: 3, AccNo: '001122334455', IsDefault: false }],
    ClientNomineeMapping: [
      { NomineeName: 'Dev', Percentage: 60, IsMinor: true, GuardianName: 'Asha Rao', DOB: '2015-01-01' },
      { NomineeName: 'Mira', Percentage: 40, IsMinor: false, GuardianName: 'Asha Rao', DOB: '1985-01-01' },
    ],
    NOMINEE_SOA: 'Y',
  };
  const document = getClientMasterData(record, null, '', undefined, undefined, 'XYZAB9876C');
  expect(document).toMatchObject({ UserId: 42, MakerId: 7, NOMINEE_SOA: 'Y', NOMINEE_Opt: 'N' });
  // The typed PAN replaces the stored one, while the empty name falls back to the record. IsActive
  // was false there and comes out as null, because "||" passes over false.
  expect(document.ClientMasterDto).toMatchObject({ CLIENTNAME: 'Asha Rao', PANNO: 'XYZAB9876C', IsActive: null, GrossIncome: 5 });
  expect(document.BankDetails[0]).toMatchObject({ ID: 3, AccNo: '001122334455', IsDefault: true });
  expect(document.ClientNomineeMappings[0]).toMatchObject({ NomineeName: 'Dev', GuardianName: 'Asha Rao', DOB: '2015-01-01' });
  // Mira is no minor, so neither key is added, although her row holds both values.
  expect(document.ClientNomineeMappings[1]).not.toHaveProperty('GuardianName');
  expect(document.ClientNomineeMappings[1]).not.toHaveProperty('DOB');
});
