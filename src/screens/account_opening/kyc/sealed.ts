import { gcm } from '@noble/ciphers/aes.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { mgf1, OAEP } from 'micro-rsa-dsa-dh/rsa.js';
import { settings } from '../../../core/settings';
import { toBase64 } from '../../../core/utils/toBase64';

// What the app and the provider of video KYC tell each other is sealed with the keys in the settings, as a compact JWE.
const HEADER = { alg: 'RSA-OAEP-256', enc: 'A256GCM', typ: 'JWT' };
const KEY_LENGTH = 32;
const IV_LENGTH = 12;
const TAG_LENGTH = 16;

const rsa = OAEP(sha256, mgf1(sha256));

const utf8 = (text: string) => new TextEncoder().encode(text);
const bytesOf = (base64: string) => Uint8Array.from(atob(base64), character => character.charCodeAt(0));

const toPart = (bytes: Uint8Array) => toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
const fromPart = (part: string) => bytesOf(part.replaceAll('-', '+').replaceAll('_', '/'));

const toNumber = (bytes: Uint8Array) => bytes.reduce((number, byte) => (number << 8n) + BigInt(byte), 0n);

/** The numbers of a key in PEM, in their order: the text holds records in records (DER), each with its kind and length first. */
const numbersIn = (pem: string) => numbersOf(bytesOf(pem.replace(/-----[^-]+-----/g, '')));

function numbersOf(records: Uint8Array): bigint[] {
  const numbers: bigint[] = [];
  for (let at = 0; at < records.length;) {
    const kind = records[at++];
    let length = records[at++];
    if (length > 0x80) {
      const size = length - 0x80;
      length = Number(toNumber(records.subarray(at, at + size)));
      at += size;
    }
    const content = records.subarray(at, (at += length));
    if (kind === 0x02) numbers.push(toNumber(content));
    else if (kind === 0x30 || kind === 0x04) numbers.push(...numbersOf(content)); // a list, or a record as bytes
    else if (kind === 0x03) numbers.push(...numbersOf(content.subarray(1))); // as bits, after the number of unused ones
  }
  return numbers;
}

/** The setting is one key, or a set of keys with one for this purpose. */
function publicKey() {
  const text = settings.kycPublicKey.trim();
  if (text.startsWith('-----BEGIN')) {
    const [n, e] = numbersIn(text);
    return { n, e };
  }
  const { keys } = JSON.parse(text) as { keys: { use?: string; alg?: string; n: string; e: string }[] };
  const { n, e } = keys.find(({ use, alg }) => use === 'enc' && alg === HEADER.alg)!;
  return { n: toNumber(fromPart(n)), e: toNumber(fromPart(e)) };
}

function privateKey() {
  const [, , n, , d] = numbersIn(settings.kycPrivateKey); // two versions come first
  return { n, d };
}

/** A sealed text for the provider; "" when it can't be made. */
export async function seal(content: object) {
  try {
    // Phones have none, and it is there that the packages look for random values.
    globalThis.crypto ??= (await import('expo-crypto')) as unknown as Crypto;
    const header = toPart(utf8(JSON.stringify(HEADER)));
    const key = crypto.getRandomValues(new Uint8Array(KEY_LENGTH));
    const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
    const sealed = gcm(key, iv, utf8(header)).encrypt(utf8(JSON.stringify(content)));
    const parts = [rsa.encrypt(publicKey(), key), iv, sealed.subarray(0, -TAG_LENGTH), sealed.subarray(-TAG_LENGTH)];
    return [header, ...parts.map(toPart)].join('.');
  } catch {
    return '';
  }
}

/** What the provider says; nothing when it can't be read. */
export function unseal(text: string): any {
  try {
    const [header, ...parts] = text.split('.');
    const [key, iv, content, tag] = parts.map(fromPart);
    const opened = gcm(rsa.decrypt(privateKey(), key), iv, utf8(header)).decrypt(Uint8Array.of(...content, ...tag));
    return JSON.parse(new TextDecoder().decode(opened));
  } catch {
    return undefined;
  }
}
