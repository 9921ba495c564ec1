import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { sum } from 'es-toolkit';
import type { Browser, Page } from 'playwright-core';

import { PHONE } from './browser.ts';

declare const modulesRun: number | undefined;

/** Runs in the page. Nothing until the button can be pressed and nothing on the screen is still on its way. */
function readWhenUsable(label: string) {
  const box = document.querySelector(`[aria-label="${label}"]`)?.getBoundingClientRect();
  const top = box && document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
  const isUsable = top?.closest(`[aria-label="${label}"]`) && !document.querySelector('[data-testid="feed-skeleton"]');
  if (!isUsable) return null;
  return { milliseconds: performance.now(), modules: typeof modulesRun === 'number' ? modulesRun : NaN };
}

async function launch(browser: Browser, origin: string, button: string, prepare: (page: Page) => Promise<unknown>) {
  const page = await browser.newPage(PHONE);
  await prepare(page);
  await page.goto(origin, { waitUntil: 'commit' });
  const figures = await (await page.waitForFunction(readWhenUsable, button)).jsonValue();
  await page.close();
  return figures!;
}

/** Milliseconds from navigation until the first screen, which has this button, can be used. */
export async function measureStart(browser: Browser, origin: string, button: string, rate: number): Promise<number> {
  const slowDown = async (page: Page) =>
    (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate });
  return (await launch(browser, origin, button, slowDown)).milliseconds;
}

type Factory = (...args: unknown[]) => void;
type Define = (factory: Factory, ...rest: unknown[]) => void;

/** Runs in the page before the app, whose modules are each defined with a call of `__d`. */
function countFactories(): void {
  const counter = Object.assign(globalThis, { modulesRun: 0 });
  let define: Define;
  const defineCounting: Define = (factory, ...rest) =>
    define(
      (...args) => {
        counter.modulesRun += 1;
        factory(...args);
      },
      ...rest,
    );
  Object.defineProperty(globalThis, '__d', { get: () => defineCounting, set: (own: Define) => (define = own) });
}

/** How many modules have run when the first screen can be used. */
export const countModules = async (browser: Browser, origin: string, button: string): Promise<number> =>
  (await launch(browser, origin, button, (page) => page.addInitScript(countFactories))).modules;

/** The bytes of script that the page of a built app loads by itself. */
export function weighStartScript(folder: string): number {
  const scripts = readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script[^>]* src="([^"]+)"/g);
  return sum([...scripts].map(([, path]) => statSync(join(folder, path!)).size));
}
