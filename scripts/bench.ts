// npm run bench          how soon a customer can use the app, how a long page, shop and feed do, and how large the bundles are
// npm run bench -- RV    the same for another brand
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { median, range } from 'es-toolkit';

import { createBackend } from '../backend/app.ts';
import { BRANDS } from '../backend/data/brands.ts';
import { readBrand } from './brand.ts';
import { launchBrowser } from './browser.ts';
import { browserApps } from './builds.ts';
import { measureFeed, QUESTIONS_IN_FEED, withLongFeed } from './feedBench.ts';
import { countModules, measureStart, weighStartScript } from './launchBench.ts';
import { measurePage, type PageTimes } from './pageBench.ts';
import { serve, withApp } from './serve.ts';
import { measureShop, PRODUCTS_IN_CATEGORY, SHOPS, type ShopTimes, withLargeShops } from './shopBench.ts';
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

function bundleSize(folder: string, platform: string): number {
  const bundles = join(folder, '_expo/static/js', platform);
  return readdirSync(bundles).reduce((sum, file) => sum + statSync(join(bundles, file)).size, 0);
}

const appFolder = await build('.', Object.keys(PLATFORMS));
const emptyFolder = await build('scripts/empty-app', ['web']);
const app = await serve(withApp(appFolder, createBackend({ brand }).fetch));
const gallery = await serve(
  withApp(await browserApps()(brand), withLongFeed(withLargeShops(createBackend({ brand }).fetch))),
);
const empty = await serve(withApp(emptyFolder, () => new Response(null, { status: 404 })));

const browser = await launchBrowser();
const times: { app: number; empty: number }[] = [];
const pages: { runtime: PageTimes; byHand: PageTimes }[] = [];
const shops = Object.entries(SHOPS).map(([name, shop]) => ({ name, shop, runs: [] as ShopTimes[] }));
const feedFrames: number[] = [];
// By turns, so that whatever else the machine does meets both.
for (const _ of range(RUNS)) {
  times.push({
    app: await measureStart(browser, app.origin, BRANDS[brand].name, SLOWDOWN),
    empty: await measureStart(browser, empty.origin, 'Start', SLOWDOWN),
  });
  pages.push({
    runtime: await measurePage(browser, gallery.origin, '200 widgets', SLOWDOWN),
    byHand: await measurePage(browser, gallery.origin, 'The same by hand', SLOWDOWN),
  });
  for (const { shop, runs } of shops) runs.push(await measureShop(browser, gallery.origin, shop, SLOWDOWN));
  feedFrames.push(await measureFeed(browser, gallery.origin, SLOWDOWN));
}
const modules = await countModules(browser, app.origin, BRANDS[brand].name);
await browser.close();

const tell = (values: number[]) =>
  `${Math.round(median(values))} ms (${Math.round(Math.min(...values))} to ${Math.round(Math.max(...values))})`;
const compare = (key: keyof PageTimes) =>
  `${tell(pages.map((it) => it.runtime[key]))}; by hand ${tell(pages.map((it) => it.byHand[key]))}`;
const compareRedrawn = ({ runtime, byHand }: (typeof pages)[number]) => `${runtime.redrawn}; by hand ${byHand.redrawn}`;
const tellShop = ({ name, runs }: (typeof shops)[number]) => `  ${name}:
    First cards: ${tell(runs.map((it) => it.firstCards))}
    Cards drawn on opening: ${Math.max(...runs.map((it) => it.cardsOnOpening))}
    Longest frame of a scroll: ${tell(runs.map((it) => it.longestFrame))}`;
console.log(`
First usable screen in the browser, CPU slowed ${SLOWDOWN} times, median of ${RUNS}:
  ${BRANDS[brand].name}: ${tell(times.map((it) => it.app))}
  An empty app: ${tell(times.map((it) => it.empty))}
  Times the empty app's: ${(median(times.map((it) => it.app)) / median(times.map((it) => it.empty))).toFixed(1)}
  Script that index.html loads: ${(weighStartScript(appFolder) / 1e6).toFixed(2)} MB
  Modules run before the first screen: ${modules}

A page of 200 widgets from the back end, beside the same page written by hand:
  First five widgets: ${compare('firstWidgets')}
  To the end of a scroll: ${compare('scroll')}
  Longest frame: ${compare('longestFrame')}
  Widgets that draw again when the cart changes: ${compareRedrawn(pages.at(-1)!)}

A category of ${PRODUCTS_IN_CATEGORY} products in the shop:
${shops.map(tellShop).join('\n')}

A feed of ${QUESTIONS_IN_FEED} questions in the community:
  Longest frame of a scroll: ${tell(feedFrames)}

Bundles:`);
for (const [platform, name] of Object.entries(PLATFORMS)) {
  console.log(`  ${name}: ${(bundleSize(appFolder, platform) / 1e6).toFixed(1)} MB`);
}
process.exit(0);
