// The app with its phone files, on React Native's own code, once for each system. Only what needs a device is replaced.
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';

const require = createRequire(import.meta.url);
const here = (file: string) => fileURLToPath(new URL(file, import.meta.url));

function system(name: 'android' | 'ios') {
  // Snapshots and watching are not for us.
  const { snapshotResolver: _s, watchPlugins: _w, passWithNoTests: _p, ...preset } = require(`jest-expo/${name}/jest-preset`);
  const transforms = Object.entries<any>(preset.transform);
  const transformOf = (files: string) => transforms.find(([pattern]) => pattern.includes(files))![1];
  const [babel, options] = transformOf('[jt]s');
  return {
    ...preset,
    rootDir: here('..'),
    testMatch: [here('*.test.tsx')],
    modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/bench'],
    transform: {
      '\\.(m?js|[jt]sx?)$': [babel, { ...options, plugins: [here('lateCode.ts')] }],
      '\\.docx$': transformOf('heic'),
      ...preset.transform,
    },
    transformIgnorePatterns: [
      '/node_modules/(react-native-reanimated/plugin|@react-native/babel-preset|@babel|react-refresh|lodash|pretty-format)/',
    ],
    resolver: here('resolver.ts'),
    setupFiles: [here('nodeGlobals.ts'), ...preset.setupFiles, here('device.ts')],
  };
}

export default { projects: [system('android'), system('ios')], globalSetup: here('backEnd.ts'), testTimeout: 150_000, forceExit: true };
