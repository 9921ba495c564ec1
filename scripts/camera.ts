import { setTimeout as wait } from 'node:timers/promises';

import type { Page, Request } from 'playwright-core';

/** Long enough for a sheet to slide in, and for an answer to lead to the next request. */
const QUIET = 600;
const PATIENCE = 8000;

/** Takes pictures of a page that has come to rest. It has to watch the page from its start. */
export function createCamera(page: Page) {
  const underWay = new Set<Request>();
  let lastEnd = 0;
  function end(request: Request) {
    if (underWay.delete(request)) lastEnd = performance.now();
  }
  // A video loads for as long as it plays.
  page.on('request', (request) => request.resourceType() !== 'media' && underWay.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);

  /** A page that never rests is taken as it is. */
  async function settle(): Promise<void> {
    const start = performance.now();
    const isQuiet = () => underWay.size === 0 && performance.now() - Math.max(start, lastEnd) > QUIET;
    do {
      await wait(50);
      // On a busy machine a page is also quiet while it is still drawing.
      await page.evaluate(() => new Promise((resolve) => requestIdleCallback(() => resolve(null), { timeout: 1000 })));
    } while (!isQuiet() && performance.now() - start < PATIENCE);
  }

  /**
   * The page itself never scrolls, only boxes in it: the window grows until they show all. Long lists add to their end
   * meanwhile, and some boxes grow with the window for ever.
   */
  async function growToContent(stepsLeft = 10): Promise<void> {
    const hidden = await page.evaluate(() => {
      const boxes = [...document.querySelectorAll('#root *')];
      const scrolling = boxes.filter((box) => /auto|scroll/.test(getComputedStyle(box).overflowY));
      const shown = scrolling.filter((box) => !box.closest('[aria-hidden="true"]'));
      return Math.max(0, ...shown.map((box) => box.scrollHeight - box.clientHeight));
    });
    if (hidden === 0 || stepsLeft === 0) return;
    const { width, height } = page.viewportSize()!;
    await page.setViewportSize({ width, height: height + hidden });
    await settle();
    await growToContent(stepsLeft - 1);
  }

  return {
    async shoot(path: string, { full }: { full: boolean }): Promise<void> {
      const viewport = page.viewportSize()!;
      await settle();
      if (full) await growToContent();
      await page.screenshot({ path });
      await page.setViewportSize(viewport);
    },
  };
}
