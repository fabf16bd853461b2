import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const runs = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser that the checks use: TAVRIO_BROWSER, one on the path, or the one that Playwright keeps. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap(folder => NAMES.map(name => join(folder, name)));
  return [process.env.TAVRIO_BROWSER ?? '', ...onPath, chromium.executablePath()].find(path => path && runs(path));
}

/** Installs a browser when the machine has none: the system's own package where we may, else Playwright's. */
export function ensureBrowser() {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing a browser …');
  const attempts: [string, string[]][] = [
    // The fonts hold the rupee sign and the Indian scripts.
    ...(process.getuid?.() === 0
      ? ([
          ['apt-get', ['update']],
          ['apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-noto-core']],
        ] satisfies [string, string[]][])
      : []),
    [process.execPath, [join('node_modules', '@playwright', 'test', 'cli.js'), 'install', 'chromium']],
  ];
  for (const [command, args] of attempts) {
    if (findBrowser()) break;
    try {
      execFileSync(command, args, { stdio: ['ignore', 'ignore', 'inherit'] });
    } catch {
      // The next way is tried.
    }
  }
  const installed = findBrowser();
  if (!installed) throw new Error('No browser found and none could be installed. Install Chromium, or name one in TAVRIO_BROWSER.');
  return installed;
}
