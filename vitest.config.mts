import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

// The clients live in India, and so does the back end's calendar.
process.env.TZ = 'Asia/Kolkata';

// Logic runs as it does in the browser: the toolkit's web build, and our own ".web" files first.
export default defineConfig({
  resolve: {
    alias: { 'react-native': 'react-native-web' },
    mainFields: ['module', 'main'],
    extensions: ['.web.ts', '.web.tsx', '.web.js', '.ts', '.tsx', '.js', '.json'],
  },
  define: { __DEV__: 'false' },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'backend/**/*.test.ts'],
    setupFiles: [here('./src/core/testing/setup.ts'), here('./src/core/testing/backEnd.ts')],
    // A machine that does other things besides may be late once; what fails twice is a fault.
    retry: process.env.CI ? 1 : 0,
    testTimeout: 20_000,
    expect: { poll: { timeout: 10_000 } },
    server: { deps: { inline: [/expo/, /react-native/, /@react-navigation/] } },
  },
});
