import { isPlainObject, mapValues, range } from 'es-toolkit';
import type { Browser } from 'playwright-core';

import type { Backend } from '../../backend/app.ts';
import { waitForLaunch } from '../../e2e/journey.ts';
import { PHONE } from '../browser.ts';

export const PRODUCTS_IN_CATEGORY = 300;

/** How each shop is opened, and the test id of its cards. */
export const SHOPS = {
  'With tabs': { shopUi: 'A', card: 'productCart' },
  Widgetized: { shopUi: 'B', card: 'gridProductCard' },
};
type Shop = (typeof SHOPS)[keyof typeof SHOPS];

export interface ShopTimes {
  /** From opening the tab until cards show. */
  firstCards: number;
  /** How many have been drawn once the page has come to rest. */
  cardsOnOpening: number;
  /** Of a steady scroll to the last product. */
  longestFrame: number;
}

const LAST = `No. ${PRODUCTS_IN_CATEGORY}`;

/** Every list of products in an answer, filled up with numbered copies. */
function filledUp(value: unknown): unknown {
  if (isPlainObject(value)) return mapValues(value, filledUp);
  if (!Array.isArray(value)) return value;
  if (!value[0]?.sku) return value.map(filledUp);
  return range(1, PRODUCTS_IN_CATEGORY + 1).map((number) => {
    const [key, name] = [`copy-${number}`, `No. ${number}`];
    return { ...value[number % value.length], id: key, sku: key, urlKey: key, title: name, name };
  });
}

/** The same back end with a large catalogue in both shops. */
export const withLargeShops =
  (fetch: Backend['fetch']): Backend['fetch'] =>
  async (request) => {
    const answer = await fetch(request);
    const isShop = /\/page\/(v3\/shop-page|ruro\/shop)$/.test(new URL(request.url).pathname);
    return isShop ? Response.json(filledUp(await answer.json())) : answer;
  };

/** Runs in the browser, so that the way there and back isn't measured. */
async function openAndScroll({ shopUi, card, last }: Shop & { last: string }): Promise<ShopTimes> {
  // The home page has cards too, and stays in the document.
  const cards = () =>
    [...document.querySelectorAll(`[data-testid="${card}"]`)].filter((it) => it.textContent.includes('No. '));
  const start = await new Promise(requestAnimationFrame);
  let now = start;
  async function showFrame(): Promise<number> {
    const before = now;
    now = await new Promise(requestAnimationFrame);
    if (now - start > 180_000) throw new Error(`Shop ${shopUi} never showed its last product.`);
    return now - before;
  }

  testBridge.goTo('Shop', { shopUi });
  while (cards().length === 0) await showFrame();
  const firstCards = now - start;
  // Counted in frames: on a busy machine a list takes its time to draw ahead.
  let cardsOnOpening = 0;
  for (let stillFrames = 0; stillFrames < 90; stillFrames++) {
    await showFrame();
    if (cards().length !== cardsOnOpening) [cardsOnOpening, stillFrames] = [cards().length, 0];
  }

  let list = cards()[0]!;
  while (getComputedStyle(list).overflowY !== 'auto' || list.scrollHeight <= list.clientHeight + 1) {
    list = list.parentElement!;
  }
  let longestFrame = 0;
  while (!list.textContent.includes(last)) {
    list.scrollTop += 200;
    longestFrame = Math.max(longestFrame, await showFrame());
  }
  return { firstCards, cardsOnOpening, longestFrame };
}

/** Measures a shop of `withLargeShops`, opened from the home page. Times are in milliseconds. */
export async function measureShop(browser: Browser, origin: string, shop: Shop, slowdown: number): Promise<ShopTimes> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(origin, { waitUntil: 'networkidle' });
  await waitForLaunch(page);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const times = await page.evaluate(openAndScroll, { ...shop, last: LAST });
  await context.close();
  return times;
}
