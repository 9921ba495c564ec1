import type { Page } from 'playwright-core';

import { see, tap } from './journey.ts';

/** Puts a product of the gallery's long page into the cart. The answer names the widgets that drew for it, each time. */
export async function addToCart(page: Page): Promise<string[]> {
  const takeDrawn = async () => {
    await page.waitForTimeout(300);
    return page.evaluate(() => testBridge.takeDrawn());
  };
  // A list goes on drawing ahead of the customer for a while.
  while ((await takeDrawn()).length > 0);
  await tap(page, 'Add 1');
  await see(page, 'Added');
  return takeDrawn();
}
