// npm run bench                    all sections
// npm run bench -- weight bundles  only these: weight, launch, presses, page, shop, feed, growth, bundles
// npm run bench -- RV launch       for another brand
import { globSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { median, once, partition, range, sumBy } from 'es-toolkit';

import { type Backend, createBackend } from '../backend/app.ts';
import { BRANDS } from '../backend/data/brands.ts';
import { measureFeed, QUESTIONS_IN_FEED, withLongFeed } from './bench/feedBench.ts';
import { measureGrowth, withLongLists } from './bench/growthBench.ts';
import { countModules, measureStart, weighStartScript } from './bench/launchBench.ts';
import { measurePage, type PageTimes } from './bench/pageBench.ts';
import { measurePresses, PRESSED_SCREENS } from './bench/pressBench.ts';
import { measureShop, PRODUCTS_IN_CATEGORY, SHOPS, withLargeShops } from './bench/shopBench.ts';
import { BRAND_CODES, readBrand } from './brand.ts';
import { launchBrowser } from './browser.ts';
import { browserApps } from './builds.ts';
import { serve, withApp } from './serve.ts';
import { run, temporaryFolder } from './tools.ts';

/**
 * An odd number, so the median is a time that was measured and not the mean of two.
 */
const RUNS = 5;
/** The empty app's time is so short that five runs leave a tenth of noise in the ratio. */
const LAUNCHES = 15;
/** A phone of the lower middle class beside this machine. */
const SLOWDOWN = 4;

/**
 * Brand codes may be typed in lower case; section names may not.
 */
const isBrand = (word: string) => BRAND_CODES.some((code) => code === word.toUpperCase());
/**
 * `RV launch` gives the brand word 'RV' and the words ['launch']. The order doesn't matter, and a
 * second brand word is dropped.
 */
const [[brandWord], words] = partition(process.argv.slice(2), isBrand);
const brand = readBrand(brandWord);
/**
 * Also the `aria-label` by which `measureStart` and `countModules` know that the first screen is
 * there, so it has to match the button's label in the app.
 */
const { name: brandName } = BRANDS[brand];

/** Builds as for customers: without gallery and console. */
async function build(project: string, options: string[]): Promise<string> {
  const folder = temporaryFolder();
  const settings = { EXPO_PUBLIC_BRAND: brand };
  const { isOk, output } = await run('expo', ['export', ...options, '--output-dir', folder, project], settings);
  if (!isOk) throw new Error(`${project} can't be built.\n${output}`);
  return folder;
}

/**
 * `once` keeps the promise, so sections share one browser and one release build, and what no
 * chosen section asks for is never started. A failure is kept as well: later callers get the same
 * rejection.
 */
const getBrowser = once(launchBrowser);
const getRelease = once(() => build('.', ['-p', 'web']));
const getAppWithGallery = browserApps();

/**
 * The default is evaluated at each call, so each origin served without a `backend` argument has a
 * new back end with its own state.
 */
const originOf = async (folder: string, backend: Backend['fetch'] = createBackend({ brand }).fetch) =>
  (await serve(withApp(folder, backend))).origin;

/** What is compared is measured within one run, by turns, so that whatever else the machine does meets both. */
async function repeat<Result>(measure: () => Promise<Result>, runs = RUNS): Promise<Result[]> {
  // One after the other, never in parallel: runs side by side would compete for the CPU and
  // lengthen each other's times.
  const results: Result[] = [];
  for (const _ of range(runs)) results.push(await measure());
  return results;
}

/**
 * [12.4, 10.2, 15.8] becomes "12 ms (10 to 16)".
 */
const tell = (values: number[]) =>
  `${Math.round(median(values))} ms (${Math.round(Math.min(...values))} to ${Math.round(Math.max(...values))})`;
/** Paths within the folder of a built app. */
const scriptsOf = (folder: string, platform: string) =>
  globSync(`_expo/static/js/${platform}/*.{js,hbc}`, { cwd: folder });
/**
 * Decimal megabytes: 1,234,567 bytes are "1.23 MB".
 */
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

/**
 * Neither figure is a time, so one run without slowdown is enough.
 */
async function weight() {
  const folder = await getRelease();
  return `What the launch loads in the browser:
  Script that index.html loads: ${megabytes(weighStartScript(folder))}
  Modules run before the first screen: ${await countModules(await getBrowser(), await originOf(folder), brandName)}`;
}

async function launch() {
  // Both apps are built and served before the first measurement, so no build runs beside a launch.
  const app = await originOf(await getRelease());
  const empty = await originOf(await build('scripts/empty-app', ['-p', 'web']));
  const browser = await getBrowser();
  const runs = await repeat(
    async () => ({
      app: await measureStart(browser, app, brandName, SLOWDOWN),
      empty: await measureStart(browser, empty, 'Start', SLOWDOWN),
    }),
    LAUNCHES,
  );
  // The ratio below divides the two medians: 900 ms beside 300 ms gives 3.00. The machine's speed
  // weighs on both, so the ratio can be compared between machines better than the times can.
  const [ofApp, ofEmpty] = [runs.map((it) => it.app), runs.map((it) => it.empty)];
  return `First usable screen in the browser, of ${LAUNCHES} launches:
  ${brandName}: ${tell(ofApp)}
  An empty app: ${tell(ofEmpty)}
  Times the empty app's: ${(median(ofApp) / median(ofEmpty)).toFixed(2)}`;
}

async function presses() {
  const [folder, browser] = [await getAppWithGallery(brand), await getBrowser()];
  // The paths are relative to the folder that is served, so a leading slash makes them paths of
  // the origin.
  const scripts = scriptsOf(folder, 'web').map((file) => `/${file}`);
  // A back end for each run, or the cart would grow.
  const runs = await repeat(async () => measurePresses(browser, await originOf(folder), scripts, SLOWDOWN));
  return `From the press to the content, the first time each:
${PRESSED_SCREENS.map((screen) => `  ${screen}: ${tell(runs.map((it) => it[screen]))}`).join('\n')}`;
}

async function page() {
  const [origin, browser] = [await originOf(await getAppWithGallery(brand)), await getBrowser()];
  const runs = await repeat(async () => ({
    runtime: await measurePage(browser, origin, '200 widgets', SLOWDOWN),
    byHand: await measurePage(browser, origin, 'The same by hand', SLOWDOWN),
  }));
  // Puts one time of both pages on a line. Both come from the same runs, in which the pages took
  // turns.
  const compare = (key: keyof PageTimes) =>
    `${tell(runs.map((it) => it.runtime[key]))}; by hand ${tell(runs.map((it) => it.byHand[key]))}`;
  // Redrawn widgets are a count, not a time, so the last run stands for all. `repeat` has made
  // five, so there is a last one.
  const { runtime, byHand } = runs.at(-1)!;
  const scrollOf = (way: 'runtime' | 'byHand') => median(runs.map((it) => it[way].scroll));
  return `A page of 200 widgets from the back end, beside the same page written by hand:
  First five widgets: ${compare('firstWidgets')}
  To the end of a scroll: ${compare('scroll')}
  Times the scroll by hand: ${(scrollOf('runtime') / scrollOf('byHand')).toFixed(2)}
  Longest frame: ${compare('longestFrame')}
  Widgets that draw again when the cart changes: ${runtime.redrawn}; by hand ${byHand.redrawn}`;
}

async function shop() {
  const origin = await originOf(await getAppWithGallery(brand), withLargeShops(createBackend({ brand }).fetch));
  const browser = await getBrowser();
  const lines = [`A category of ${PRODUCTS_IN_CATEGORY} products in the shop:`];
  // All kinds of shop are measured on the same origin, one kind after the other, with five runs
  // each.
  for (const [name, kind] of Object.entries(SHOPS)) {
    const runs = await repeat(() => measureShop(browser, origin, kind, SLOWDOWN));
    // For the cards the highest count of the five runs is told, not the median: a single run that
    // draws too many should show.
    lines.push(`  ${name}:
    First cards: ${tell(runs.map((it) => it.firstCards))}
    Cards drawn on opening: ${Math.max(...runs.map((it) => it.cardsOnOpening))}
    Longest frame of a scroll: ${tell(runs.map((it) => it.longestFrame))}`);
  }
  return lines.join('\n');
}

async function feed() {
  const origin = await originOf(await getAppWithGallery(brand), withLongFeed(createBackend({ brand }).fetch));
  const browser = await getBrowser();
  return `A feed of ${QUESTIONS_IN_FEED} questions in the community:
  Longest frame of a scroll: ${tell(await repeat(() => measureFeed(browser, origin, SLOWDOWN)))}`;
}

async function growth() {
  // Each wrapper changes the answers for its own paths and passes the others on, so one back end
  // has both the large shops and the long lists.
  const backend = withLongLists(withLargeShops(createBackend({ brand }).fetch));
  const origin = await originOf(await getAppWithGallery(brand), backend);
  // Measured once, since these are counts. A count equal to `most` still passes: with a limit of
  // 40, 40 is fine and 41 fails.
  const lines = (await measureGrowth(await getBrowser(), origin, brand)).map(({ what, count, most }) => {
    if (count <= most) return `  ${what}: ${count}`;
    // Only sets the code, so the remaining lines and sections are still printed. The
    // `process.exit()` at the end has no argument and therefore ends with this code.
    process.exitCode = 1;
    return `  ${what}: ${count}, TOO MANY (at most ${most})`;
  });
  return `What long lists cost:\n${lines.join('\n')}`;
}

/**
 * Adds up all scripts of the platform, those loaded later included, whereas `weight` counts only
 * what index.html loads.
 */
const bundleSize = (folder: string, platform: string) =>
  megabytes(sumBy(scriptsOf(folder, platform), (file) => statSync(join(folder, file)).size));

async function bundles() {
  // As the phones' releases are made: what only debugging needs goes into a source map, not into the byte code.
  const phones = await build('.', ['-p', 'android', '-p', 'ios', '--source-maps']);
  return `Bundles:
  Browser: ${bundleSize(await getRelease(), 'web')}
  Android: ${bundleSize(phones, 'android')}
  iOS: ${bundleSize(phones, 'ios')}`;
}

/**
 * The keys are the words that the command line accepts, and their order is the order of the
 * report.
 */
const SECTIONS = { weight, launch, presses, page, shop, feed, growth, bundles };

/**
 * Checked before any section runs, so a mistyped name fails at once and not after minutes of
 * building. `Object.hasOwn` keeps inherited names such as 'toString' from passing as sections.
 */
const stranger = words.find((word) => !Object.hasOwn(SECTIONS, word));
if (stranger) {
  console.error(`"${stranger}" is none of ${[...Object.keys(SECTIONS), ...BRAND_CODES].join(', ')}.`);
  process.exit(1);
}

console.log(`Times are taken with the CPU slowed ${SLOWDOWN} times: the median, then least and most.`);
// Goes through the sections, not the words: `bundles weight` prints weight first, and a word given
// twice runs its section once. Each section is awaited before the next, so they don't disturb each
// other's times.
for (const [name, section] of Object.entries(SECTIONS)) {
  if (words.length === 0 || words.includes(name)) console.log(`\n${await section()}`);
}
// Ends the servers too, with the code of a section that has failed.
process.exit();
