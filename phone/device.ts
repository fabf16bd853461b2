import { jest } from '@jest/globals';
import { getRandomValues, randomBytes, randomUUID } from 'node:crypto';
import { createElement } from 'react';

// The device: its stores, sensors, windows and views of its own, each with the few calls that the app makes.

for (const [name, value] of Object.entries((globalThis as any).node))
  Object.defineProperty(globalThis, name, { configurable: true, writable: true, value });
Reflect.deleteProperty(globalThis, 'crypto');

const nothing = () => {};
/** An Android that has just started an app does not know of its line yet. */
const line = () =>
  require('react-native').Platform.OS === 'android' ? { isConnected: false, type: 'unknown' } : { isConnected: true, type: 'wifi' };
const listen = () => ({ remove: nothing });

/** Stands for a view that the system draws. */
const view =
  (testID: string) =>
  ({ ref: _ref, ...props }: any) =>
    createElement(require('react-native').View, { ...props, testID });

function database() {
  const rows = new Map<string, string>();
  const calls = {
    execAsync: async () => {},
    getAllAsync: async () => [...rows].map(([name, text]) => ({ name, text })),
    async runAsync(query: string, name?: string, text?: string) {
      if (name === undefined) rows.clear();
      else if (query.startsWith('DELETE')) rows.delete(name);
      else rows.set(name, text!);
    },
    withExclusiveTransactionAsync: (work: (transaction: object) => Promise<void>) => work(calls),
  };
  return calls;
}

function safe() {
  const kept = new Map<string, string>();
  return {
    getItemAsync: async (name: string) => kept.get(name) ?? null,
    setItemAsync: async (name: string, value: string) => void kept.set(name, value),
    deleteItemAsync: async (name: string) => void kept.delete(name),
  };
}

const held = (bytes: Uint8Array) => ({
  bytes,
  encoded: async () => Buffer.from(bytes).toString('base64'),
  combined: async () => Buffer.from(bytes).toString('base64'),
});
const heldText = (text: string) => held(Buffer.from(text, 'base64'));

const DEVICE: Record<string, object> = {
  'expo-sqlite': { openDatabaseAsync: async () => database() },
  'expo-secure-store': safe(),
  'expo-crypto': {
    randomUUID,
    getRandomValues,
    AESEncryptionKey: { import: async (text: string) => heldText(text), generate: async () => held(randomBytes(32)) },
    AESSealedData: { fromCombined: heldText },
    aesEncryptAsync: async (bytes: Uint8Array) => held(bytes),
    aesDecryptAsync: async (sealed: { bytes: Uint8Array }) => sealed.bytes,
  },
  'expo-notifications': {
    AndroidImportance: {},
    setNotificationHandler: nothing,
    requestPermissionsAsync: async () => ({}),
    getDevicePushTokenAsync: async () => ({ data: 'token' }),
    dismissAllNotificationsAsync: async () => {},
    unregisterForNotificationsAsync: async () => {},
    addNotificationReceivedListener: listen,
    addNotificationResponseReceivedListener: listen,
    getLastNotificationResponse: () => null,
  },
  'expo-application': {
    applicationName: 'Tavrio',
    nativeApplicationVersion: '1.0.0',
    applicationId: 'com.tavrio.client',
    getLastUpdateTimeAsync: async () => new Date(),
  },
  'expo-constants': { __esModule: true, default: { expoConfig: { name: 'Tavrio', version: '1.0.0' } }, ExecutionEnvironment: {} },
  'expo-updates': { isEnabled: false, isEmbeddedLaunch: true },
  'expo-local-authentication': {
    SecurityLevel: {},
    AuthenticationType: {},
    getEnrolledLevelAsync: async () => 0,
    supportedAuthenticationTypesAsync: async () => [],
  },
  'expo-tracking-transparency': { getTrackingPermissionsAsync: async () => ({}), requestTrackingPermissionsAsync: async () => ({}) },
  'expo-splash-screen': { hideAsync: async () => {}, preventAutoHideAsync: async () => true, setOptions: nothing },
  'expo-video': { VideoView: view('video'), useVideoPlayer: () => ({ play: nothing, pause: nothing, addListener: listen }) },
  'react-native-webview/lib/RNCWebViewNativeComponent': { __esModule: true, default: view('page'), Commands: {} },
  'react-native-webview/lib/NativeRNCWebViewModule': { __esModule: true, default: { shouldStartLoadWithLockIdentifier: nothing } },
  '@react-native-community/datetimepicker': { __esModule: true, default: view('date') },
  '@react-native-community/netinfo': {
    __esModule: true,
    default: { configure: nothing, fetch: async () => line(), addEventListener: () => nothing },
    useNetInfo: () => ({ isConnected: true }),
  },
};
for (const [name, parts] of Object.entries(DEVICE)) jest.doMock(name, () => parts);
jest.doMock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.doMock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.doMock('react-native-worklets', () => ({ ...jest.requireActual<object>('react-native-worklets'), getUIRuntimeHolder: () => ({}) }));
require('react-native-gesture-handler/jestSetup');

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
require('react-native/Libraries/BatchedBridge/NativeModules').default.DeviceInfo.getConstants = () => ({
  Dimensions: { window: size, screen: size },
  isEdgeToEdge: true,
});

// A view is measured a moment after it is drawn, as on a device: lists and graphs wait for it.
const box = { x: 10, y: 100, width: 340, height: 600 };
Object.assign(jest.requireActual<{ default: object }>('@react-native/jest-preset/jest/MockNativeMethods').default, {
  getBoundingClientRect: () => ({ ...box, left: box.x, top: box.y, right: box.x + box.width, bottom: box.y + box.height }),
  measure: (done: (...where: number[]) => void) => setTimeout(done, 0, 0, 0, box.width, box.height, box.x, box.y),
  measureInWindow: (done: (...where: number[]) => void) => setTimeout(done, 0, box.x, box.y, box.width, box.height),
});
