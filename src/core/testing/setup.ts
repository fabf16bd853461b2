import 'fake-indexeddb/auto';
import Module from 'node:module';
import { vi } from 'vitest';

// A picture is its file's path.
const { _extensions: loaders } = Module as unknown as { _extensions: Record<string, (module: NodeJS.Module, file: string) => void> };
for (const ending of ['.png', '.jpg', '.gif', '.pdf', '.docx']) loaders[ending] = (module, file) => void (module.exports = file);

// The browser's storage, in memory.
for (const storage of ['localStorage', 'sessionStorage']) {
  const kept = new Map<string, string>();
  vi.stubGlobal(storage, {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => void kept.set(key, text),
    removeItem: (key: string) => void kept.delete(key),
    clear: () => kept.clear(),
  });
}
vi.stubGlobal('window', globalThis);

/** Whether the device is connected; null when it can't tell. */
export const network: { isConnected: boolean | null } = { isConnected: true };
vi.mock('@react-native-community/netinfo', () => ({
  default: { configure() {}, fetch: async () => ({ ...network }), addEventListener: () => () => {} },
}));
vi.mock('expo-constants', () => ({ default: { expoConfig: { name: 'Tavrio', version: '1.0.0' } } }));
// Drawings are made of the browser's own elements.
vi.mock('react-native-svg', () => ({
  default: 'svg',
  Circle: 'circle',
  Defs: 'defs',
  G: 'g',
  Line: 'line',
  LinearGradient: 'linearGradient',
  Path: 'path',
  Rect: 'rect',
  Stop: 'stop',
  Text: 'text',
}));
