import { provideWebCrypto } from '../../../core/platform/webCrypto';
import { settings } from '../../../core/settings';

/** The keys stand in the settings; what the app and the provider of video KYC tell each other is sealed with them. */
const HEADER = { alg: 'RSA-OAEP-256', enc: 'A256GCM', typ: 'JWT' };

async function loadJose() {
  provideWebCrypto();
  return import('jose');
}

/** The setting is one key, or a set of keys with one for this purpose. */
async function publicKey() {
  const { importJWK, importSPKI } = await loadJose();
  const text = settings.kycPublicKey.trim();
  if (text.startsWith('-----BEGIN')) return importSPKI(text, HEADER.alg);
  const { keys } = JSON.parse(text) as { keys: { use?: string; alg?: string }[] };
  return importJWK(keys.find(({ use, alg }) => use === 'enc' && alg === HEADER.alg)!);
}

/** A sealed text for the provider; "" when it can't be made. */
export async function seal(content: object) {
  try {
    const { CompactEncrypt } = await loadJose();
    return await new CompactEncrypt(new TextEncoder().encode(JSON.stringify(content)))
      .setProtectedHeader(HEADER)
      .encrypt(await publicKey());
  } catch {
    return '';
  }
}

/** What the provider says; nothing when it can't be read. */
export async function unseal(text: string): Promise<any> {
  try {
    const { compactDecrypt, decodeProtectedHeader, importPKCS8 } = await loadJose();
    const key = await importPKCS8(settings.kycPrivateKey.trim(), decodeProtectedHeader(text).alg!);
    return JSON.parse(new TextDecoder().decode((await compactDecrypt(text, key)).plaintext));
  } catch {
    return undefined;
  }
}
