import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const { EXPO_PUBLIC_UPDATES_URL: updatesUrl, UPDATES_CERTIFICATE: certificate } = process.env;

const face = (folder: string) => `./node_modules/@expo-google-fonts/open-sans/${folder}/OpenSans_${folder}.ttf`;
const FACES = { 'OpenSans-Regular': '400Regular', 'OpenSans-Medium': '500Medium', 'OpenSans-SemiBold': '600SemiBold', 'OpenSans-Bold': '700Bold' };

const id = 'com.tavrio.client';

const config: ExpoConfig = {
  name: 'tavrio',
  slug: 'tavrio',
  version,
  scheme: 'tavrio',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: './src/Assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  // Script updates are only taken when they are signed: without an address and a certificate there are none.
  updates:
    updatesUrl && certificate
      ? {
          url: updatesUrl,
          checkAutomatically: 'NEVER',
          codeSigningCertificate: certificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  android: {
    package: id,
    // The picture picker asks for them, and the app takes neither pictures nor sound.
    blockedPermissions: ['android.permission.CAMERA', 'android.permission.RECORD_AUDIO'],
    adaptiveIcon: { foregroundImage: './src/Assets/adaptive-icon.png', backgroundColor: '#0089E3' },
  },
  ios: { bundleIdentifier: id, supportsTablet: true },
  // The browser is told neither of the two.
  extra: { id },
  web: { output: 'single', bundler: 'metro', favicon: './src/Assets/favicon.png' },
  // Shared code loads with the screens that share it, not with the first one.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: Object.entries(FACES).map(([fontFamily, folder]) => ({ fontFamily, fontDefinitions: [{ path: face(folder), weight: 400 }] })),
        },
        ios: { fonts: Object.values(FACES).map(face) },
      },
    ],
    ['expo-splash-screen', { image: './src/Assets/splash.png', backgroundColor: '#FFFFFF', imageWidth: 160 }],
    'expo-secure-store',
    'expo-sqlite',
    'expo-notifications',
    'expo-video',
    'expo-asset',
    ['expo-local-authentication', { faceIDPermission: 'Tavrio uses Face ID to let you in without your password.' }],
    ['expo-image-picker', { photosPermission: 'Tavrio needs your pictures to upload documents and a profile picture.' }],
    ['expo-tracking-transparency', { userTrackingPermission: 'This helps your distributor to show you what is of use to you.' }],
  ],
};

export default config;
