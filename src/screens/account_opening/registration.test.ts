import { expect, test } from 'vitest';
import type { RootState } from '../../core/store/RootState';
import { documentRegistration, registration } from './registration';
import { basicForm } from './steps/basicForm';

const address = { addr1: 'Flat 3', addr2: '14 Marine Lines', addr3: '', pincode: '400020', city: 'Mumbai', state: 1, country: 1 };

const stateAt = (ExchangeId?: number) =>
  ({
    Auth: {
      loginData: { loginUser: { UserId: 201 } },
      appData: [{ SiteId: 388, ExchangeId }],
      onboardingData: { panCard: 'ABCPR2201A', tradeCode: 'HW201', basicInfo: { ...basicForm(undefined), dob: '03/11/1990' }, address },
      prospectData: { prospect: { ID: 5201, Email: '', Phone: '9820055201' } },
      clientMasterData: { ClientNomineeMappings: [{ NomineeName: 'Anand Rao' }], NOMINEE_SOA: 'Y', NOMINEE_Opt: 'Y' },
    },
    Home: { clientMasterData: { EMAIL: 'asha@example.com', MOBILE: '1' } },
  }) as unknown as RootState;

test.each([
  [1, 'HW201', expect.objectContaining({ nominationOpt: 'Y', nominationAuthMode: 'O' })],
  [2, null, null],
  [undefined, null, null],
])('at exchange %s the trade code is %s', (exchange, code, nomineeDetails) => {
  expect(registration(stateAt(exchange))).toMatchObject({
    ProspectId: 5201,
    ClientMasterDto: { CLIENTCODE: code, BIRTHDATE: '1990/11/03 00:00:00', EMAIL: 'asha@example.com', MOBILE: '9820055201' },
    ClientTradingDto: { Exchange: exchange ?? '', TradeCode: code },
    Exchanges: [{ ExchangeId: exchange ?? '' }],
    ClientNomineeMappings: [{ NomineeName: 'Anand Rao' }],
    nomineeDetails,
  });
});

test('the document step registers with its uploads and an address in lines', () => {
  const body = JSON.parse(JSON.stringify(documentRegistration(stateAt(1), { Cheque: { ID: 7, DocumentPath: 'documents/7' } })));
  expect(body).toMatchObject({
    ClientContactDetails: [{ Address: 'Flat 3 14 Marine Lines ', State: 1, CountryId: 1 }],
    DocumentDto: { ChequeId: 7, ChequePath: 'documents/7', Sign1Id: null },
    ClientNomineeMappings: [],
  });
  for (const field of ['NOMINEE_Opt', 'nomineeDetails', 'GuardianRelationship']) expect(body).not.toHaveProperty(field);
  expect(body.ClientContactDetails[0]).not.toHaveProperty('StateId');
});
