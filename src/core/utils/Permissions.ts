import type { Rationale } from 'react-native';
import { requestPermission } from '../platform/permission';

export const Permissions = {
  /** Asks for an Android permission. Rejects with false when the client refuses. */
  request: async (name: string, rationale?: Rationale) =>
    (await requestPermission(name, rationale).catch(() => false)) || Promise.reject(false),
};
