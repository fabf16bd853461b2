import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const reactNative = require('@react-native/jest-preset/jest/resolver.js');
const reanimated = require('react-native-reanimated/jest/resolver.js');

/** Both packages want a say in which of their files are found. */
export const sync = (request: string, options: any) =>
  reanimated(request, {
    ...options,
    defaultResolver: (name: string, more: object) => reactNative(name, { ...more, defaultResolver: options.defaultResolver }),
  });
