// Saves pictures of a screen under .cache/photos, so that whoever builds it can look at it.
//
//   npm run photo                                      the first screen of ZV, as wide as a phone
//   npm run photo -- RV /cart --width 768              another brand, screen and width
//   npm run photo -- YL / --tap "View All" --full      after a press or several, with all that can be scrolled to
//   npm run photo -- RV / --url http://localhost:8081  from a running `npm start`, without building
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';

import type { Page } from 'playwright-core';

import { createBackend } from '../backend/app.ts';
import type { Brand } from '../backend/data/brands.ts';
import { tap } from '../e2e/journey.ts';
import { readBrand } from './brand.ts';
import { launchBrowser, PHONE } from './browser.ts';
import { buildForBrowser } from './builds.ts';
import { serve, withApp } from './serve.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string', multiple: true, default: [String(PHONE.viewport.width)] },
    tap: { type: 'string', multiple: true, default: [] },
    full: { type: 'boolean', default: false },
    url: { type: 'string' },
  },
});
const [word, path = '/'] = positionals;
const brand = readBrand(word);

async function serveApp(of: Brand): Promise<string> {
  const apps = await buildForBrowser([of]);
  const { origin } = await serve(withApp(apps.get(of)!, createBackend({ brand: of }).fetch));
  return origin;
}

/** Pictures and late answers may still be on their way; a page that never rests is taken as it is. */
const settle = (page: Page) => page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => undefined);

/**
 * The page itself never scrolls, only boxes in it: the window grows until they show all. Long lists add to their end
 * meanwhile, and some boxes grow with the window for ever.
 */
async function growToContent(page: Page, stepsLeft = 10): Promise<void> {
  const hidden = await page.evaluate(() => {
    const boxes = [...document.querySelectorAll('#root *')];
    const scrolling = boxes.filter((box) => /auto|scroll/.test(getComputedStyle(box).overflowY));
    return Math.max(0, ...scrolling.map((box) => box.scrollHeight - box.clientHeight));
  });
  if (hidden === 0 || stepsLeft === 0) return;
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width, height: height + hidden });
  await settle(page);
  await growToContent(page, stepsLeft - 1);
}

const origin = values.url ?? (await serveApp(brand));
const browser = await launchBrowser();
mkdirSync('.cache/photos', { recursive: true });

for (const width of values.width) {
  const viewport = { width: Number(width), height: PHONE.viewport.height };
  const page = await browser.newPage({ ...PHONE, viewport, deviceScaleFactor: 2 });
  page.on('pageerror', (error) => console.error(error));
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  await page.goto(new URL(path, origin).href);
  await page
    .getByTestId('launch-shell')
    .waitFor({ state: 'detached' })
    .catch(() => undefined);
  await settle(page);
  for (const text of values.tap) {
    await tap(page, text);
    await settle(page);
  }
  if (values.full) await growToContent(page);

  const name = [brand, ...path.split(/\W+/), ...values.tap, width].filter(Boolean).join('-').replace(/\s+/g, '-');
  await page.screenshot({ path: `.cache/photos/${name}.png` });
  console.log(`.cache/photos/${name}.png`);
}
await browser.close();
process.exit(0);
