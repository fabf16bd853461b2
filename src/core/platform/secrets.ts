import * as SecureStore from 'expo-secure-store';
import { once } from '../utils/once';

const SEAL = 'state_key';
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Short secrets in the device's credential store. */
export const secrets = {
  read: (name: string) => SecureStore.getItemAsync(name, options),
  write: (name: string, value: string) => SecureStore.setItemAsync(name, value, options),
  remove: (name: string) => SecureStore.deleteItemAsync(name, options),
};

const crypto = () => import('expo-crypto');

const sealKey = once(async () => {
  const { AESEncryptionKey } = await crypto();
  const kept = await secrets.read(SEAL);
  if (kept) return AESEncryptionKey.import(kept, 'base64');
  const key = await AESEncryptionKey.generate();
  await secrets.write(SEAL, await key.encoded('base64'));
  return key;
});

/** Encrypts a long text with a key that the credential store keeps. */
export async function seal(text: string) {
  const { aesEncryptAsync } = await crypto();
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await sealKey());
  return sealed.combined('base64');
}

/** Rejects when the text was not sealed on this device, or was changed since. */
export async function unseal(sealed: string) {
  const { aesDecryptAsync, AESSealedData } = await crypto();
  const bytes = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await sealKey(), { output: 'bytes' });
  return new TextDecoder().decode(bytes);
}
