import type { Browser } from 'playwright-core';

import { see } from '../../e2e/journey.ts';
import { addToCart } from '../../e2e/longPage.ts';
import { PHONE } from '../browser.ts';

export interface PageTimes {
  /** From the press that opens the page until its first five widgets show. */
  firstWidgets: number;
  /** Until a steady scroll has shown all 200. */
  scroll: number;
  longestFrame: number;
  /** How many widgets drew again when a product went into the cart. */
  redrawn: number;
}

/** Runs in the browser, so that the way there and back isn't measured. */
async function openAndScroll(tab: string): Promise<Omit<PageTimes, 'redrawn'>> {
  const drawn = new Set<string>();
  let now = await new Promise(requestAnimationFrame);
  let longestFrame = 0;
  async function showFrame() {
    const next = await new Promise(requestAnimationFrame);
    longestFrame = Math.max(longestFrame, next - now);
    now = next;
    for (const widget of testBridge.takeDrawn()) drawn.add(widget);
  }
  const start = now;
  [...document.querySelectorAll<HTMLElement>('[role="tab"]')].find((it) => it.textContent === tab)?.click();
  while (drawn.size < 5) await showFrame();
  const opened = now;

  const boxes = [...document.querySelectorAll('#root *')];
  const list = boxes.findLast((box) => getComputedStyle(box).overflowY === 'auto' && box.scrollHeight > 500)!;
  while (drawn.size < 200 || list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 200;
    await showFrame();
  }
  const scrolled = now;
  list.scrollTop = 0;
  return { firstWidgets: opened - start, scroll: scrolled - opened, longestFrame };
}

/** Measures the page of 200 widgets that a tab of the gallery opens. Times are in milliseconds. */
export async function measurePage(browser: Browser, origin: string, tab: string, slowdown: number): Promise<PageTimes> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(new URL('/gallery', origin).href);
  await see(page, tab);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const times = await page.evaluate(openAndScroll, tab);
  const redrawn = new Set((await addToCart(page)).drawn).size;
  await context.close();
  return { ...times, redrawn };
}
