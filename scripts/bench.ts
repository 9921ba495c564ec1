// npm run bench          how soon a customer can use the app, how a long page does, and how large the bundles are
// npm run bench -- RV    the same for another brand
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { median, range } from 'es-toolkit';
import type { Browser } from 'playwright-core';

import { createBackend } from '../backend/app.ts';
import { BRANDS } from '../backend/data/brands.ts';
import { readBrand } from './brand.ts';
import { launchBrowser, PHONE } from './browser.ts';
import { buildForBrowser } from './builds.ts';
import { measurePage, type PageTimes } from './pageBench.ts';
import { serve, withApp } from './serve.ts';
import { run, temporaryFolder } from './tools.ts';

const RUNS = 5;
/** A phone of the lower middle class beside this machine. */
const SLOWDOWN = 4;
const PLATFORMS = { web: 'Browser', android: 'Android', ios: 'iOS' };

const brand = readBrand(process.argv[2]);

/** Builds as for customers: without gallery and console. */
async function build(project: string, platforms: string[]): Promise<string> {
  const folder = temporaryFolder();
  const options = platforms.flatMap((platform) => ['--platform', platform]);
  const settings = { EXPO_PUBLIC_BRAND: brand };
  const { isOk, output } = await run('expo', ['export', ...options, '--output-dir', folder, project], settings);
  if (!isOk) throw new Error(`${project} can't be built.\n${output}`);
  return folder;
}

/** Milliseconds from navigation until the button can be pressed and nothing on the screen is still on its way. */
async function measureStart(browser: Browser, origin: string, button: string): Promise<number> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(origin, { waitUntil: 'commit' });
  const usableAt = await page.waitForFunction((label) => {
    const box = document.querySelector(`[aria-label="${label}"]`)?.getBoundingClientRect();
    const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
    const isUsable =
      top?.closest(`[aria-label="${label}"]`) && !document.querySelector('[data-testid="feed-skeleton"]');
    return isUsable ? performance.now() : null;
  }, button);
  const milliseconds = await usableAt.jsonValue();
  await context.close();
  return milliseconds ?? NaN;
}

function bundleSize(folder: string, platform: string): number {
  const bundles = join(folder, '_expo/static/js', platform);
  return readdirSync(bundles).reduce((sum, file) => sum + statSync(join(bundles, file)).size, 0);
}

const appFolder = await build('.', Object.keys(PLATFORMS));
const emptyFolder = await build('scripts/empty-app', ['web']);
const app = await serve(withApp(appFolder, createBackend({ brand }).fetch));
const gallery = await serve(withApp((await buildForBrowser([brand])).get(brand)!, createBackend({ brand }).fetch));
const empty = await serve(withApp(emptyFolder, () => new Response(null, { status: 404 })));

const browser = await launchBrowser();
const times: { app: number; empty: number }[] = [];
const pages: { runtime: PageTimes; byHand: PageTimes }[] = [];
// By turns, so that whatever else the machine does meets both.
for (const _ of range(RUNS)) {
  times.push({
    app: await measureStart(browser, app.origin, BRANDS[brand].name),
    empty: await measureStart(browser, empty.origin, 'Start'),
  });
  pages.push({
    runtime: await measurePage(browser, gallery.origin, '200 widgets', SLOWDOWN),
    byHand: await measurePage(browser, gallery.origin, 'The same by hand', SLOWDOWN),
  });
}
await browser.close();

const tell = (values: number[]) =>
  `${Math.round(median(values))} ms (${Math.round(Math.min(...values))} to ${Math.round(Math.max(...values))})`;
const compare = (key: keyof PageTimes) =>
  `${tell(pages.map((it) => it.runtime[key]))}; by hand ${tell(pages.map((it) => it.byHand[key]))}`;
const compareRedrawn = ({ runtime, byHand }: (typeof pages)[number]) => `${runtime.redrawn}; by hand ${byHand.redrawn}`;
console.log(`
First usable screen in the browser, CPU slowed ${SLOWDOWN} times, median of ${RUNS}:
  ${BRANDS[brand].name}: ${tell(times.map((it) => it.app))}
  An empty app: ${tell(times.map((it) => it.empty))}

A page of 200 widgets from the back end, beside the same page written by hand:
  First five widgets: ${compare('firstWidgets')}
  To the end of a scroll: ${compare('scroll')}
  Longest frame: ${compare('longestFrame')}
  Widgets that draw again when the cart changes: ${compareRedrawn(pages.at(-1)!)}

Bundles:`);
for (const [platform, name] of Object.entries(PLATFORMS)) {
  console.log(`  ${name}: ${(bundleSize(appFolder, platform) / 1e6).toFixed(1)} MB`);
}
process.exit(0);
