// @vitest-environment happy-dom
import { useImperativeHandle, type ComponentType } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../../../app/Store';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { session } from '../../../session/slice';
import { press, seen, until } from '../../../theme/testing/client';
import { draw } from '../../../theme/testing/draw';
import { Pages } from '../../../theme/testing/Pages';
import { toasts } from '../../../theme/toasts';
import { useRegistration } from './useRegistration';
import { useSignature } from './useSignature';

/** What the app keeps on the device for a while. */
const kept = vi.hoisted(() => new Set<string>());
vi.mock('../../../core/platform/files', () => ({
  writeFile: async (name: string) => (kept.add(name), name),
  attachFile: async (form: FormData, field: string, { uri }: { uri: string }) => form.append(field, new File([uri], uri)),
}));
vi.mock('../../../core/platform/temporaryPicture', () => ({ removePicture: (uri: string) => kept.delete(uri) }));

const REGISTRATION = 'Api/OnBoarding/Client/OnlyMF';
const onTaken = vi.fn();
function Page() {
  const { register, waiting } = useRegistration(onTaken);
  return <button onClick={() => register(async () => body)}>{waiting ? 'Please wait' : 'Continue'}</button>;
}
const body = {
  ClientMasterDto: { PANNO: 'ABCPR2201A' },
  ClientTradingDto: { TradeCode: 'HW201' },
  ClientContactDetails: [],
  ClientNomineeMappings: [],
  Exchanges: [{ ExchangeId: 1 }],
  BankDetails: [{ AccNo: '123456789012' }],
};
const open = (Signature: ComponentType) => draw(<Pages all={{ Signature }} />);
const sent = () => backEnd.requests.filter(({ path }) => path === REGISTRATION);

beforeEach(async () => {
  onTaken.mockClear();
  backEnd.requests.length = 0;
  backEnd.data.tradingAccounts.length = 0;
  toasts.show({ type: 'success' });
  await Persistor.restored;
  Store.dispatch(session.loginSuccess({ loginUser: signInAs('asha') }));
});

test('nothing is registered while nobody can tell whether the client has an account, and who has one comes to the end', async () => {
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsAll', status: 500 });
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsAll', body: null });
  await open(Page);
  for (const _ of ['an error', 'no list']) {
    await press('Continue');
    await until(() => seen('button', 'Continue'), 'end of waiting');
    expect(toasts.current().toast?.message).toMatch(/^Something went wrong/);
  }
  backEnd.data.tradingAccounts.push({ ClientId: 201, TradeCode: 'HW0201B' } as never);
  await press('Continue');
  await until(() => onTaken.mock.calls.length || undefined, 'end');
  expect(onTaken).toHaveBeenCalledWith('HW0201B');
  expect(sent()).toEqual([]);
});

const DOUBT = /do not know whether your account was opened/;
test.each([
  ['is refused', { status: 400, body: { Message: 'Wrong IFSC' } }, /^Wrong IFSC$/],
  ['is refused without a word for clients', { status: 400, body: { Message: 'The request is invalid.' } }, /^Something went wrong/],
  ['is turned down', { body: { StatusCode: 1, Msg: 'The PAN is missing.' } }, /^The PAN is missing.$/],
  ['is turned down without a word', { body: { StatusCode: 1 } }, /^Something went wrong/],
  ['gets an answer that says nothing', { body: {} }, DOUBT],
  ['breaks off', { status: 500 }, DOUBT],
  ['is taken, and the answer lost', { isLost: true }, undefined],
])('a registration that %s', async (_, fault, told) => {
  backEnd.next({ path: REGISTRATION, ...fault });
  await open(Page);
  await press('Continue');
  await until(() => seen('button', 'Continue'), 'end of waiting');
  if (told) expect(toasts.current().toast?.message).toMatch(told);
  expect(onTaken.mock.calls).toEqual(told ? [] : [['HW201']]);
  // The dashboard and the profile know as well.
  expect(Store.getState().Home).toMatchObject({ clientUccList: told ? [] : [{ TradeCode: 'HW201' }], dashboardAPICallDate: null });
});

/** The last step, with a pad that needs no finger. */
function Signature() {
  const { pad, addStroke, goOn, waiting } = useSignature(body as never);
  useImperativeHandle(pad, () => ({ read: async () => 'iVBORw0KGgo=' }));
  return (
    <>
      <button onClick={() => addStroke('M1 1')}>Sign</button>
      <button onClick={goOn}>{waiting ? 'Please wait' : 'Continue'}</button>
    </>
  );
}
const DOCUMENT = 'Api/Document/InsertDocument';

test('a drawn signature that could not be stored does not stay on the device, and can be sent again', async () => {
  backEnd.next({ path: DOCUMENT, status: 500 });
  await open(Signature);
  await press('Sign');
  for (const documents of [[], [{ DocumentName: 'Signature' }]]) {
    await press('Continue');
    await until(() => seen('button', 'Continue'), 'end of waiting');
    expect(kept.size).toBe(0);
    expect(backEnd.data.documents).toMatchObject(documents);
  }
});

test('who goes back while his signature is uploaded registers nothing, and it does not take the place of the next one', async () => {
  const signature = { ID: 7 };
  backEnd.next({ path: DOCUMENT, after: 200 });
  const redraw = await open(Signature);
  await press('Sign');
  await press('Continue');
  await redraw(null);
  Store.dispatch(session.setOnboardingData({ signature }));
  await until(() => !kept.size || undefined, 'end of the upload');
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(sent()).toEqual([]);
  expect(Store.getState().Auth.onboardingData).toEqual({ signature });
});
