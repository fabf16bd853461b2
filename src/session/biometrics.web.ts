import { CONST } from '../theme/constants';

const { BIOMETRIC } = CONST;

/** The name of the key that the device made for this page. It is no secret: only the device can use the key. */
const KEY = 'biometric_key';
const OWNER = new TextEncoder().encode('owner');
const TIMEOUT = 60_000;

const toText = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const toBytes = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0));
const challenge = () => crypto.getRandomValues(new Uint8Array(32));

/** The first time the device makes a key, for which it asks its owner too. */
async function makeKey(displayName: string) {
  const made = await navigator.credentials.create({
    publicKey: {
      challenge: challenge(),
      rp: { name: 'Tavrio' },
      user: { id: OWNER, name: 'Tavrio', displayName },
      pubKeyCredParams: [-7, -257].map(alg => ({ type: 'public-key', alg })),
      authenticatorSelection: { authenticatorAttachment: 'platform', userVerification: 'required' },
      timeout: TIMEOUT,
    },
  });
  localStorage.setItem(KEY, toText((made as PublicKeyCredential).rawId));
}

const askKey = (id: string) =>
  navigator.credentials.get({
    publicKey: {
      challenge: challenge(),
      allowCredentials: [{ type: 'public-key', id: toBytes(id), transports: ['internal'] }],
      userVerification: 'required',
      timeout: TIMEOUT,
    },
  });

/** The device's own way of knowing its owner, as the browser offers it to pages. */
export const biometricClient = {
  async sensor(): Promise<string | undefined> {
    const hasSensor = await globalThis.PublicKeyCredential?.isUserVerifyingPlatformAuthenticatorAvailable();
    return hasSensor ? BIOMETRIC.BIOMETRICS : BIOMETRIC.NONE;
  },
  /** Whether the owner was recognised. Rejects when the device could not ask. */
  async prompt(message: string): Promise<boolean> {
    const id = localStorage.getItem(KEY);
    try {
      await (id ? askKey(id) : makeKey(message));
      return true;
    } catch (error) {
      localStorage.removeItem(KEY); // the browser doesn't tell a refusal from a key that is gone: the next time makes a new one
      if ((error as DOMException).name === 'NotAllowedError') return false;
      throw error;
    }
  },
};
