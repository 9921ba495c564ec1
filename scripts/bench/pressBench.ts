import type { Browser, Locator } from 'playwright-core';

import { MEERA } from '../../backend/data/people.ts';
import { see } from '../../e2e/journey.ts';
import { logIn } from '../../e2e/login.ts';
import { PHONE } from '../browser.ts';

/** Each screen on the way to a purchase, by how the test ids of its content begin. */
const CONTENT_OF = {
  Shop: ['productCart', 'gridProductCard'],
  'Product page': ['addToCart'],
  Cart: ['cartProductName'],
  'Payment page': ['method-'],
};
type PressTimes = Record<keyof typeof CONTENT_OF, number>;
export const PRESSED_SCREENS = Object.keys(CONTENT_OF) as (keyof PressTimes)[];

/** Runs in the browser, so that the way there and back isn't measured. */
async function pressAndWait(control: HTMLElement, content: string): Promise<number> {
  // The screens beneath stay in the document, and may have the like.
  const old = new Set(document.querySelectorAll(content));
  const isThere = () => [...document.querySelectorAll(content)].some((it) => !old.has(it) && it.checkVisibility());
  const start = performance.now();
  control.click();
  do {
    await new Promise(requestAnimationFrame);
    if (performance.now() - start > 60_000) throw new Error(`The press never led to ${content}.`);
  } while (!isThere());
  // The frame that has it is drawn when the next one begins.
  await new Promise(requestAnimationFrame);
  return performance.now() - start;
}

/** Runs in the page. A phone has all scripts at hand: a press runs code there, but fetches none. */
async function loadScripts(paths: string[]): Promise<void> {
  const loaded = new Set([...document.scripts].map(({ src }) => new URL(src).pathname));
  await Promise.all(
    paths
      .filter((path) => !loaded.has(path))
      .map((src) => {
        const script = Object.assign(document.createElement('script'), { src });
        document.head.append(script);
        return new Promise((resolve, reject) => Object.assign(script, { onload: resolve, onerror: reject }));
      }),
  );
}

/** Milliseconds from a press until the next screen shows its content, each screen for the first time. */
export async function measurePresses(
  browser: Browser,
  origin: string,
  scripts: string[],
  slowdown: number,
): Promise<PressTimes> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  const shown = (controls: Locator) => controls.filter({ visible: true }).first();

  async function press(controls: Locator, screen: keyof PressTimes): Promise<number> {
    const content = CONTENT_OF[screen].map((testId) => `[data-testid^="${testId}"]`).join();
    // A customer looks before they press: the screen has come to rest.
    await shown(controls).click({ trial: true });
    await page.evaluate(() => new Promise<void>((resolve) => requestIdleCallback(() => resolve())));
    // The browser clears up after the earlier screens whenever it likes, which may take 200 ms of this press.
    await page.requestGC();
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    const milliseconds = await shown(controls).evaluate(pressAndWait, content);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return milliseconds;
  }

  await page.goto(origin);
  await logIn(page, { phoneNumber: MEERA.phoneNumber });
  await page.goto(origin, { waitUntil: 'networkidle' });
  await page.evaluate(loadScripts, scripts);
  const shop = await press(page.getByRole('tab', { name: 'Shop' }), 'Shop');
  const cards = page.locator('[data-testid="productCart"], [data-testid="gridProductCard"]');
  const product = await press(cards.and(page.locator(':not([aria-hidden="true"] *)')), 'Product page');
  await shown(page.getByTestId('addToCart')).click();
  await see(page, 'Go to Cart');
  const cart = await press(page.getByText('Go to Cart', { exact: true }), 'Cart');
  const payment = await press(page.getByTestId('placeOrderCta'), 'Payment page');
  await context.close();
  return { Shop: shop, 'Product page': product, Cart: cart, 'Payment page': payment };
}
