import { once } from '../utils/once';
import { inStore } from './idb';

/**
 * The browser has no credential store. Secrets are encrypted with a key that scripts can use but not read,
 * and kept beside the state. On a page without encryption (plain http from another machine) they live in memory.
 */
const SEAL = 'seal';
const PREFIX = 'secret/';
const IV_LENGTH = 12;

const memory = new Map<string, string>();
const encryption = () => globalThis.crypto?.subtle as SubtleCrypto | undefined;

const sealKey = once(async (subtle: SubtleCrypto) => {
  const kept = await inStore<CryptoKey>('keys', 'readonly', store => store.get(SEAL));
  if (kept) return kept;
  const key = await subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await inStore('keys', 'readwrite', store => void store.put(key, SEAL)); // only one tab gets here
  return key;
});

const toText = (bytes: Uint8Array) => {
  let binary = '';
  for (let at = 0; at < bytes.length; at += 0x8000) binary += String.fromCharCode(...bytes.subarray(at, at + 0x8000));
  return btoa(binary);
};
const toBytes = (text: string) => {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
};

/** Encrypts a long text with a key that never leaves the browser. */
export async function seal(text: string) {
  const subtle = encryption();
  if (!subtle) throw new Error('This page can encrypt nothing');
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const sealed = new Uint8Array(await subtle.encrypt({ name: 'AES-GCM', iv }, await sealKey(subtle), new TextEncoder().encode(text)));
  const combined = new Uint8Array(IV_LENGTH + sealed.length);
  combined.set(iv);
  combined.set(sealed, IV_LENGTH);
  return toText(combined);
}

/** Rejects when the text was not sealed in this browser, or was changed since. */
export async function unseal(sealed: string) {
  const subtle = encryption();
  if (!subtle) throw new Error('This page can decrypt nothing');
  const bytes = toBytes(sealed);
  const opened = await subtle.decrypt(
    { name: 'AES-GCM', iv: bytes.subarray(0, IV_LENGTH) },
    await sealKey(subtle),
    bytes.subarray(IV_LENGTH),
  );
  return new TextDecoder().decode(opened);
}

export const secrets = {
  async read(name: string): Promise<string | null> {
    if (!encryption()) return memory.get(name) ?? null;
    const sealed = await inStore<string>('keys', 'readonly', store => store.get(PREFIX + name));
    return sealed ? unseal(sealed).catch(() => null) : null;
  },
  async write(name: string, value: string) {
    if (!encryption()) return void memory.set(name, value);
    const sealed = await seal(value);
    await inStore('keys', 'readwrite', store => void store.put(sealed, PREFIX + name));
  },
  async remove(name: string) {
    memory.delete(name);
    await inStore('keys', 'readwrite', store => void store.delete(PREFIX + name));
  },
};
