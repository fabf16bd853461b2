import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import { version } from './package.json';

const { EXPO_PUBLIC_UPDATES_URL: updatesUrl, UPDATES_CERTIFICATE: certificate, GOOGLE_SERVICES_FILE: googleServicesFile } = process.env;

if (certificate && !existsSync(join(__dirname, certificate))) {
  throw new Error("UPDATES_CERTIFICATE is the path of the certificate, seen from the project's folder. There is no such file.");
}

const [major, minor, patch] = version.split('.').map(Number);

const face = (folder: string) => `./node_modules/@expo-google-fonts/open-sans/${folder}/OpenSans_${folder}.ttf`;
const FACES = {
  'OpenSans-Regular': '400Regular',
  'OpenSans-Medium': '500Medium',
  'OpenSans-SemiBold': '600SemiBold',
  'OpenSans-Bold': '700Bold',
};

const id = 'com.tavrio.client';

/** The networks' apps, to which a client shares directly. Android shows an app only those that it names. */
const NETWORKS = ['com.facebook.katana', 'com.twitter.android', 'com.whatsapp', 'com.instagram.android', 'com.linkedin.android'];

const config: ExpoConfig = {
  name: 'Tavrio',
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
    versionCode: major * 10_000 + minor * 100 + patch,
    googleServicesFile,
    // Packages ask for them. The app takes neither pictures nor sound, draws over no other app, and follows nobody.
    blockedPermissions: [
      'android.permission.CAMERA',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    adaptiveIcon: { foregroundImage: './src/Assets/adaptive-icon.png', backgroundColor: '#0089E3' },
  },
  ios: {
    bundleIdentifier: id,
    buildNumber: version,
    supportsTablet: true,
    requireFullScreen: true, // without it an iPad turns, and lengths are measured once
    // The keyboard, the calendar and the system's dialogs take the look that the app hands on; on Android they always do.
    userInterfaceStyle: 'automatic',
    // What a client saves stands in the Files app, under the app's name.
    infoPlist: { UIFileSharingEnabled: true, LSSupportsOpeningDocumentsInPlace: true },
  },
  // The browser is told neither of the two. The router is not used; without a root it takes `src/app` for its own.
  extra: { id, router: { root: 'src' } },
  web: { output: 'single', bundler: 'metro', favicon: './src/Assets/favicon.png' },
  // Shared code loads with the screens that share it, not with the first one.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: Object.entries(FACES).map(([fontFamily, folder]) => ({
            fontFamily,
            fontDefinitions: [{ path: face(folder), weight: 400 }],
          })),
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
    [
      'expo-image-picker',
      {
        photosPermission: 'Tavrio needs your pictures to upload documents and a profile picture.',
        // A web page that takes a document offers the camera too.
        cameraPermission: 'Tavrio uses the camera when you take a picture of a document.',
        microphonePermission: false,
      },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: 'This helps your distributor to show you what is of use to you.' }],
  ],
};

export default withAndroidManifest(config, project => {
  project.modResults.manifest.queries[0].package = NETWORKS.map(name => ({ $: { 'android:name': name } }));
  return project;
});
