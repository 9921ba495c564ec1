/*
 * Finds a Chromium that runs on this machine and launches it through Playwright. The path in
 * CHROMIUM wins and isn't tried out first. Without it the folders of PATH are searched, then two
 * fixed places, and only then is an install attempted. The search runs again after each attempt,
 * so what counts is a browser that starts, not what the installer says.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import type { Browser, BrowserContextOptions } from 'playwright-core';
import { chromium } from 'playwright-core';

import { run } from './tools.ts';

/** How a customer's browser presents itself. */
export const PHONE = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-IN',
  timezoneId: 'Asia/Kolkata',
} satisfies BrowserContextOptions;

// The bare shell comes first: a whole browser draws its own window for each journey, unseen and at a cost.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/**
 * Chromium won't start as root with its sandbox on, and apt-get needs root. Windows has no
 * `getuid`, which makes this false.
 */
const isRoot = process.getuid?.() === 0;

async function findBrowser(): Promise<string | undefined> {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // A name outranks a folder: the headless shell in the last folder of PATH is tried before
  // `chromium` in the first.
  const places = [
    ...NAMES.flatMap((name) => folders.map((folder) => join(folder, name))),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    chromium.executablePath(),
  ];
  for (const place of places) {
    // Some are there and don't run: a mere pointer to a package, or one that lacks libraries.
    if (existsSync(place) && (await run(place, ['--version'])).isOk) return place;
  }
}

async function installBrowser(): Promise<string> {
  console.log('Installing a browser for the checks.');
  const download = await run('playwright-core', ['install', 'chromium']);
  const downloaded = await findBrowser();
  if (downloaded) return downloaded;

  // Only root on a Debian-like system gets this far. Elsewhere `install` is false and adds nothing
  // to the error below.
  const hasPackages = isRoot && existsSync('/etc/debian_version');
  const command = 'apt-get update && (apt-get install -y chromium-headless-shell || apt-get install -y chromium)';
  const install = hasPackages && (await run('sh', ['-c', command]));
  const installed = await findBrowser();
  if (installed) return installed;
  const attempts = [download, install].map((attempt) => (attempt ? attempt.output : '')).join('\n');
  throw new Error(
    `${attempts}\nNo browser for the checks. Install Chromium or Chrome, or give its path: CHROMIUM=/path`,
  );
}

export async function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: process.env.CHROMIUM || (await findBrowser()) || (await installBrowser()),
    chromiumSandbox: !isRoot,
    args: [
      '--disable-gpu',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
    ],
  });
}
