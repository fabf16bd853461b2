const GRADLE = 'android/app/build.gradle';
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const PLIST = 'ios/Tavrio/Info.plist';

const refused = (permission: string) => `<uses-permission android:name="${permission}" tools:node="remove"/>`;
const seen = (app: string) => `<package android:name="${app}"/>`;
const key = (name: string, value = '') => `<key>${name}</key>${value}`;

/** What the systems are told of the app. `false` marks what must not stand there. */
const SAID: [file: string, text: string, isSaid?: false][] = [
  ['android/app/src/main/res/values/strings.xml', '<string name="app_name">Tavrio</string>'],
  [MANIFEST, '<uses-permission android:name="android.permission.WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="32"'],
  [MANIFEST, refused('android.permission.CAMERA')],
  [MANIFEST, refused('android.permission.RECORD_AUDIO')],
  [MANIFEST, refused('android.permission.SYSTEM_ALERT_WINDOW')],
  [MANIFEST, refused('com.google.android.gms.permission.AD_ID')],
  [MANIFEST, seen('com.facebook.katana')],
  [MANIFEST, seen('com.twitter.android')],
  [MANIFEST, seen('com.whatsapp')],
  [MANIFEST, seen('com.instagram.android')],
  [MANIFEST, seen('com.linkedin.android')],
  [MANIFEST, 'android:theme="@style/Theme.App.SplashScreen"'],
  [PLIST, key('CFBundleDisplayName', '<string>Tavrio</string>')],
  [PLIST, key('UILaunchStoryboardName', '<string>SplashScreen</string>')],
  [PLIST, key('UIUserInterfaceStyle', '<string>Automatic</string>')],
  [PLIST, key('UIFileSharingEnabled', '<true/>')],
  [PLIST, key('LSSupportsOpeningDocumentsInPlace', '<true/>')],
  [PLIST, key('NSCameraUsageDescription', '<string>Tavrio uses')],
  [PLIST, key('NSPhotoLibraryUsageDescription', '<string>Tavrio needs')],
  [PLIST, key('NSFaceIDUsageDescription', '<string>Tavrio uses')],
  [PLIST, key('NSMicrophoneUsageDescription'), false],
  // The stores refuse an update with the number of the version before it.
  [GRADLE, 'versionCode 1\n', false],
  [PLIST, key('CFBundleVersion', '<string>1</string>'), false],
];

/** Where the generated native projects say something else. `read` gives the text of one of their files. */
export const nativeFaults = (read: (file: string) => string) =>
  SAID.filter(([file, text, isSaid = true]) => read(file).replace(/>\s+</g, '><').includes(text) !== isSaid).map(
    ([file, text, isSaid = true]) => `${file} ${isSaid ? 'lacks' : 'has'} ${text}`,
  );
