/*
 * Runs isKycDone against the test back end with real RSA keys on both sides. Before each test the
 * settings get the provider's public key and the app's private key, a client with video KYC signs
 * in, and an access token is queued as the first answer. The tests then queue what the provider
 * says about a client, or open the token that went out with the provider's private key.
 */
import { generateKeyPairSync } from 'node:crypto';
import { compactDecrypt, CompactEncrypt } from 'jose';
import { beforeEach, expect, test } from 'vitest';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { Persistor, Store } from '../../../app/Store';
import { settings } from '../../../core/settings';
import type { Ask } from '../../../core/store/useAsk';
import { session } from '../../../session/slice';
import { isKycDone } from './isKycDone';

const ask: Ask = request => Store.dispatch(request);
/**
 * The private half goes into the settings and the public half seals the provider's answers, so
 * that unseal can open them.
 */
const ours = generateKeyPairSync('rsa', { modulusLength: 2048 });
const provider = generateKeyPairSync('rsa', { modulusLength: 2048 });
const PAN = 'ABCPR2201A';

/** What the provider says, as the back end passes it on. */
const sealed = async (content: object) => ({
  IsSuccess: true,
  response: await new CompactEncrypt(new TextEncoder().encode(JSON.stringify(content)))
    .setProtectedHeader({ alg: 'RSA-OAEP-256', enc: 'A256GCM' })
    .encrypt(ours.publicKey),
});
/**
 * Matching the end of the path leaves out CheckVideoKYCAcesstoken, which isKycDone asks for first.
 */
const lastCheck = () => backEnd.requests.findLast(({ path }) => path.endsWith('CheckVideoKYC'))!.query;

beforeEach(async () => {
  await Persistor.restored;
  const onOneLine = (pem: string | Buffer) => String(pem).replaceAll('\n', '');
  settings.kycPublicKey = onOneLine(provider.publicKey.export({ type: 'spki', format: 'pem' }));
  settings.kycPrivateKey = onOneLine(ours.privateKey.export({ type: 'pkcs8', format: 'pem' }));
  // Without IsVideoKyc nothing is sealed, and the check would carry no token to decrypt.
  Store.dispatch(session.loginSuccess({ loginUser: { ...signInAs('asha'), IsVideoKyc: true } }));
  backEnd.next({ path: 'Api/OnBoarding/CheckVideoKYCAcesstoken', body: await sealed({ access_token: 'let me in' }) });
});

// Code and STATUS must both be 1: a STATUS of 2 under a Code of 1 is not done, nor is a STATUS of
// 1 under a Code of 0.
test.each([
  [{ Code: 1, Response: { STATUS: 1 } }, true],
  [{ Code: 1, Response: { STATUS: 2 } }, false],
  [{ Code: 0, Response: { STATUS: 1 } }, false],
])('the provider says %o', async (said, isDone) => {
  backEnd.next({ path: 'Api/OnBoarding/CheckVideoKYC', body: await sealed(said) });
  expect(await isKycDone(ask, PAN)).toBe(isDone);
});

test('only the provider can read the PAN', async () => {
  await isKycDone(ask, PAN);
  const { encryptedToken, Accesstoken } = lastCheck();
  expect(Accesstoken).toBe('let me in');
  expect(encryptedToken).not.toContain(PAN);
  const { plaintext, protectedHeader } = await compactDecrypt(encryptedToken, provider.privateKey);
  expect(protectedHeader).toEqual({ alg: 'RSA-OAEP-256', enc: 'A256GCM', typ: 'JWT' });
  // This compares text, not objects, so the order of the fields in the question counts too.
  expect(new TextDecoder().decode(plaintext)).toBe(`{"FirstPan":"${PAN}","SecPan":"","ThirdPan":"","TaxStatus":"01","IsNewVersion":"FTM"}`);
});

test('the public key can stand in a set; without one the check goes out all the same, and nobody counts as done', async () => {
  const key = { ...provider.publicKey.export({ format: 'jwk' }), use: 'enc', alg: 'RSA-OAEP-256' };
  // From a set, seal takes the entry whose use is enc and whose alg is RSA-OAEP-256, and reads n
  // and e from base64url instead of DER.
  settings.kycPublicKey = JSON.stringify({ keys: [{ ...key, use: 'sig' }, key] });
  await isKycDone(ask, PAN);
  expect((await compactDecrypt(lastCheck().encryptedToken, provider.privateKey)).plaintext.length).toBeGreaterThan(0);

  settings.kycPublicKey = '';
  expect(await isKycDone(ask, PAN)).toBe(false);
});
