import { expect, test } from '@jest/globals';
import { render, screen } from '@testing-library/react-native';
import { generateKeyPairSync } from 'node:crypto';
import { Platform } from 'react-native';
import { settings } from '../src/core/settings';
import { seal, unseal } from '../src/screens/account_opening/kyc/sealed';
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
  const filter = <Window name="Filter"><Window name="Date" /></Window>;
  const { rerender } = await render(<>{filter}{banner}</>);
  expect(shown()).toEqual(Platform.OS === 'ios' ? ['Filter', 'Date'] : ['Filter', 'Date', 'Banner']);
  expect(openLayers).toBe(3);
  await rerender(<>{false}{banner}</>);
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
