import type { Page } from 'playwright-core';

import { see, tap } from './journey.ts';
import { letListsDraw } from './scrolling.ts';

/** Puts a product of the gallery's long page into the cart. The answer names the widgets that drew before, and for it. */
export async function addToCart(page: Page): Promise<{ standing: Set<string>; drawn: string[] }> {
  const takeDrawn = async () => {
    await letListsDraw(page, 6);
    return page.evaluate(() => testBridge.takeDrawn());
  };
  await see(page, 'Add 1');
  // A list goes on drawing ahead of the customer for a while.
  const standing = new Set<string>();
  for (let drawn = await takeDrawn(); drawn.length > 0; drawn = await takeDrawn()) {
    for (const name of drawn) standing.add(name);
  }
  await tap(page, 'Add 1');
  await see(page, 'Added');
  return { standing, drawn: await takeDrawn() };
}
