import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { CONST } from '../theme/constants';

const { AuthenticationType, SecurityLevel } = LocalAuthentication;
const { BIOMETRIC } = CONST;

/** The client put the prompt away, or something else came to the front. */
const CANCELLED = ['user_cancel', 'app_cancel', 'system_cancel', 'user_fallback'];

/** The device's own way of knowing its owner. A PIN, pattern or password may take the place of a finger or a face. */
export const biometricClient = {
  async sensor(): Promise<string | undefined> {
    const level = await LocalAuthentication.getEnrolledLevelAsync();
    if (level === SecurityLevel.NONE) return BIOMETRIC.NONE;
    if (Platform.OS !== 'ios' || level === SecurityLevel.SECRET) return BIOMETRIC.BIOMETRICS;
    const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
    if (kinds.includes(AuthenticationType.FACIAL_RECOGNITION)) return BIOMETRIC.FACE;
    return kinds.includes(AuthenticationType.FINGERPRINT) ? BIOMETRIC.TOUCH : undefined;
  },
  /** Whether the owner was recognised. Rejects when the device could not ask. */
  async prompt(promptMessage: string): Promise<boolean> {
    const outcome = await LocalAuthentication.authenticateAsync({ promptMessage });
    if (outcome.success) return true;
    if (CANCELLED.includes(outcome.error)) return false;
    throw new Error(outcome.error);
  },
};
