import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { sum } from 'es-toolkit';
import type { Browser } from 'playwright-core';

import { PHONE } from '../browser.ts';

declare const modulesAtFirstScreen: number | undefined;

/** Milliseconds from navigation until the button can be pressed and nothing on the screen is still on its way. */
export async function measureStart(browser: Browser, origin: string, button: string, rate: number): Promise<number> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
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

type Factory = (...args: unknown[]) => void;
type Define = (factory: Factory, ...rest: unknown[]) => void;

/** Runs in the page before the app, whose modules are each defined with a call of `__d`. */
function countFactories(label: string): void {
  let count = 0;
  let define: Define;
  const defineCounting: Define = (factory, ...rest) =>
    define(
      (...args) => {
        count += 1;
        factory(...args);
      },
      ...rest,
    );
  Object.defineProperty(globalThis, '__d', {
    get: () => defineCounting,
    set(own: Define) {
      define = own;
    },
  });

  // Read right after the draw: by the next frame, a fast machine has run more than a slow one.
  new MutationObserver((_, observer) => {
    const isWaiting = document.querySelector('[data-testid="feed-skeleton"], [data-testid="launch-shell"]');
    if (isWaiting || !document.querySelector(`[aria-label="${label}"]`)) return;
    observer.disconnect();
    Object.assign(globalThis, { modulesAtFirstScreen: count });
  }).observe(document, { childList: true, subtree: true });
}

/** How many modules have run when the first screen, which has this button, is drawn. */
export async function countModules(browser: Browser, origin: string, button: string): Promise<number> {
  const page = await browser.newPage(PHONE);
  await page.addInitScript(countFactories, button);
  await page.goto(origin);
  const counted = await page.waitForFunction(() => typeof modulesAtFirstScreen === 'number' && modulesAtFirstScreen);
  const count = await counted.jsonValue();
  await page.close();
  return Number(count);
}

/** The bytes of script that the page of a built app loads by itself. */
export function weighStartScript(folder: string): number {
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script[^>]* src="([^"]+)"/g);
  return sum([...scripts].map(([, path]) => statSync(join(folder, path!)).size));
}
