// @vitest-environment happy-dom
import { StackActions } from '@react-navigation/native';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../../app/Store';
import * as Navigation from '../../core/navigation/Navigation';
import { callsUnderWay } from '../../core/store/callWorkflows';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { session } from '../../session/slice';
import { press, seen, until } from '../../theme/testing/client';
import { draw } from '../../theme/testing/draw';
import { Pages } from '../../theme/testing/Pages';
import { toasts } from '../../theme/toasts';
import { nomineeRows } from './nominees/nomineeRows';
import { useOpenAccount } from './useOpenAccount';

const navigate = vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
const auth = () => Store.getState().Auth;

function Open() {
  const { openAccount, waiting } = useOpenAccount();
  return <button onClick={openAccount}>{waiting ? 'Please wait' : 'Open'}</button>;
}
async function open() {
  await draw(<Pages all={{ Open }} />);
  await press('Open');
  await until(() => seen('button', 'Open'), 'end of waiting'); // by then the next page is open, or a second press does harm
}

beforeEach(async () => {
  navigate.mockClear();
  backEnd.requests.length = 0;
  await Persistor.restored;
  Store.dispatch(session.clearLoginDataRequest());
  backEnd.data.tradingAccounts.length = 0;
  const loginUser = signInAs('asha');
  Store.dispatch(session.loginSuccess({ loginUser }));
});

test.each(['Api/OnBoarding/GetClientDetailForOnBoarding', 'Api/Client/GetClientProfileInfo', 'Api/Client/ClientTradingDetailsAll'])(
  'without his record and his accounts nobody gets to the steps, which would write an empty one, or open a second: %s',
  async path => {
    backEnd.next({ path, status: 500 });
    await open();
    expect(toasts.current().toast?.message).toMatch(/Something went wrong/);
    expect(navigate).not.toHaveBeenCalled();
    expect(auth().clientMasterData).toBeUndefined();
  },
);

test.each([
  ['nobody knows of an account of his', null, { ClientMasterDto: { PANNO: 'ABCPR2201A' } }],
  [
    'his record comes with 1 as text',
    { StatusCode: '1', ProspectId: 5, ClientMaster: [{ ClientId: 201, CLIENTNAME: 'Asha Rao' }] },
    { ClientMasterDto: { CLIENTNAME: 'Asha Rao' } },
  ],
])('the steps open where %s', async (_, body, record) => {
  backEnd.next({ path: 'Api/OnBoarding/GetClientDetailForOnBoarding', body });
  await open();
  expect(navigate.mock.calls).toEqual([['AddPanCard']]);
  expect(auth().clientMasterData).toMatchObject(record);
});

const DETAIL = 'Api/OnBoarding/GetClientDetailForOnBoarding';
const relative = { StatusCode: 1, ProspectId: 5, ClientMaster: [{ ClientId: 202, CLIENTNAME: 'Ravi Rao', PANNO: 'ABCPM2202R' }] };
const held = { ClientMasterDto: { PANNO: 'ABCPR2201A', CLIENTNAME: 'Asha Rao', PlaceOfBirth: 'Pune' } };

test.each([
  ['it can not be loaded anew', { status: 500 }],
  ['there is no answer', { body: null }],
  ['the answer is an error', { body: { Message: 'An error has occurred.' } }],
  ['the answer is an error with a code', { body: { StatusCode: 0, Message: 'An error has occurred.' } }],
  ['a relative is found', { body: relative }],
])('the record of this session will do when %s', async (_, fault) => {
  Store.dispatch(session.setClientMasterData(held));
  backEnd.next({ path: DETAIL, ...fault });
  await open();
  expect(navigate.mock.calls).toEqual([['AddPanCard']]);
  expect(auth().clientMasterData).toEqual(held);
});

test.each([
  ['her profile', 'Api/Client/GetClientProfileInfo', { ClientProfileDetail: { ClientName: 'Asha Rao' } }, ''],
  ["the relative's record", DETAIL, { ...relative, ClientMaster: [{ ClientId: 202, CLIENTNAME: 'Ravi Rao' }] }, 'ABCPR2201A'],
])('nobody begins with the record of a relative, also where %s has no PAN', async (_, path, body, PANNO) => {
  backEnd.next({ path, body });
  backEnd.next({ path: DETAIL, body: relative });
  await open();
  expect(auth().clientMasterData).toEqual({ ClientMasterDto: { PANNO } });
});

test.each([
  ['has failed', 'her own', { status: 500 }],
  ['ends after the back end was asked', 'her own', { after: 100 }],
  ['is done', "the back end's", {}],
])('where the save of what she has answered %s, the steps begin with %s record', async (_, whose, fault) => {
  backEnd.next({ path: 'Api/OnBoarding/InsertMakerClientMaster', ...fault });
  const save = Store.dispatch(session.insertMakerClientMasterRequest(held));
  if ('after' in fault)
    backEnd.next({ path: DETAIL, after: 300, body: { StatusCode: 1, ProspectId: 5, ClientMaster: [{ ClientId: 201 }] } });
  else await save;
  await open();
  expect(auth().clientMasterData).toEqual(whose === 'her own' ? held : expect.objectContaining({ UserId: 201 }));
});

test.each([
  ['stays there', 0],
  ['and back comes to the steps', 1],
])('who has gone elsewhere before the answer comes %s, with what he has answered meanwhile', async (_, opened) => {
  backEnd.next({ path: DETAIL, after: 300, body: { StatusCode: 1, ProspectId: 5, ClientMaster: [{ ClientId: 201 }] } });
  const Elsewhere = () => null;
  await draw(<Pages all={{ Open, Elsewhere }} />);
  await press('Open');
  await until(() => backEnd.requests.some(({ path }) => path === DETAIL) || undefined, 'question');
  await act(async () => Navigation.navigationRef.dispatch(StackActions.push('Elsewhere')));
  Store.dispatch(session.setClientMasterData(held));
  if (opened) await act(async () => Navigation.navigationRef.goBack());
  await until(() => callsUnderWay === 0 || undefined, 'end of the calls');
  expect(navigate).toHaveBeenCalledTimes(opened);
  expect(auth().clientMasterData).toEqual(held);
});

test('MF Utility finds the birth date of a nominee who is of age again', async () => {
  const MFU = 3;
  await Store.dispatch(session.getAppDataSuccess([{ SiteId: 388, ExchangeId: MFU }]));
  backEnd.data.openings.set(201, { ClientNomineeMappings: [{ NomineeName: 'Anand Rao', IsMinor: false, DOB: '1980/02/01 00:00:00' }] });
  await open();
  expect(nomineeRows(auth().clientMasterData, MFU, 1)).toMatchObject([{ nominee_name: 'Anand Rao', nominee_dob: '01/02/1980' }]);
});
