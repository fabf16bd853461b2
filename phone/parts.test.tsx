import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { generateKeyPairSync } from 'node:crypto';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { Store } from '../src/app/Store';
import { WebView } from '../src/core/platform/WebView';
import { settings } from '../src/core/settings';
import { seal, unseal } from '../src/screens/account_opening/kyc/sealed';
import { BlogBody } from '../src/screens/knowledge_centre/item/BlogBody';
import { LayerWindow } from '../src/theme/controls/LayerWindow';
import { openLayers } from '../src/theme/controls/openLayers';
import { Text } from '../src/theme/controls/Text';

const Window = ({ name, children }: { name: string; children?: React.ReactNode }) => (
  <LayerWindow>
    <Text>{name}</Text>
    {children}
  </LayerWindow>
);
const shown = () => screen.queryAllByText(/./).map(({ children }) => children[0]);

test('a window that opens beside another one is seen, on iOS once that has closed', async () => {
  const banner = <Window name="Banner" />;
  const filter = (
    <Window name="Filter">
      <Window name="Date" />
    </Window>
  );
  const { rerender } = await render(
    <>
      {filter}
      {banner}
    </>,
  );
  expect(shown()).toEqual(Platform.OS === 'ios' ? ['Filter', 'Date'] : ['Filter', 'Date', 'Banner']);
  expect(openLayers).toBe(3);
  await rerender(
    <>
      {false}
      {banner}
    </>,
  );
  expect(shown()).toEqual(['Banner']);
});

test('what is sealed here can be read', async () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  Object.assign(settings, { kycPublicKey: publicKey, kycPrivateKey: privateKey });
  expect(unseal(await seal({ FirstPan: 'ABCPR2201A' }))).toEqual({ FirstPan: 'ABCPR2201A' });
});

const url = 'https://pay.example/';
const page = () => screen.getByTestId('page');
const happens = (event: string, details = {}) =>
  act(async () => void fireEvent(page(), event, { nativeEvent: { url, ...details }, persist() {}, isDefaultPrevented: () => false }));
/** The system ends a page that nobody looks at. */
const ends = () => happens(Platform.OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone');

test('a web page that breaks off can be opened anew, and one that the system has ended comes back, but sends no form twice', async () => {
  const onNavigate = jest.fn();
  const onLoadEnd = jest.fn();
  await render(
    <Provider store={Store}>
      <WebView isPrivate source={{ uri: url }} onNavigate={onNavigate} onLoadEnd={onLoadEnd} />
    </Provider>,
  );
  const tryAgain = () => userEvent.press(screen.getByRole('button', { name: 'Try again' }));

  const first = page();
  await happens('loadingError', { code: -2, description: 'net::ERR_NAME_NOT_RESOLVED' });
  await tryAgain();
  const second = page();
  expect(second).not.toBe(first);

  await happens('loadingStart');
  await happens('loadingFinish', { canGoBack: true });
  expect(page()).toBe(second);
  await ends();
  if (Platform.OS === 'ios') {
    expect(page()).toBe(second);
    await happens('shouldStartLoadWithRequest', { navigationType: 'formresubmit', lockIdentifier: 1 });
  }
  expect(page()).not.toBe(second);
  expect(onNavigate).toHaveBeenLastCalledWith({ url: 'about:blank', canGoBack: false });

  onLoadEnd.mockClear();
  await ends(); // before it was there
  expect(onLoadEnd).toHaveBeenCalled(); // or its screen waits for ever
  await tryAgain();
  expect(page()).toBeTruthy();
});

test('a screen whose web page has no address shows an empty one: at "about:blank" iOS would close the app', async () => {
  await render(
    <Provider store={Store}>
      <WebView source={{ uri: 'about:blank' }} />
    </Provider>,
  );
  expect(page().props.newSource).toEqual({ html: '' });
});

test('an article that the system has ended comes back', async () => {
  const onLoad = jest.fn();
  await render(
    <Provider store={Store}>
      <BlogBody html="<p>Gold</p>" onLoad={onLoad} onJump={() => {}} />
    </Provider>,
  );
  const first = page();
  await happens('loadingFinish');
  await ends();
  expect(page()).not.toBe(first);

  onLoad.mockClear();
  await ends(); // before it was there
  expect(onLoad).toHaveBeenCalled(); // or its screen waits for ever
});
