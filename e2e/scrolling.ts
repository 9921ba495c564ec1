import type { BrowserContext, Locator, Page } from 'playwright-core';

const PATIENCE = 20_000;

/** Scrolls down to something on a page that draws its sections as they come near. */
export async function scrollTo(page: Page, target: Locator | string): Promise<void> {
  const wanted = typeof target === 'string' ? page.getByText(target, { exact: true }) : target;
  const shown = wanted.filter({ visible: true }).first();
  await page.mouse.move(180, 300);
  const deadline = Date.now() + PATIENCE;
  while (Date.now() < deadline && (await shown.count()) === 0) await page.mouse.wheel(0, 400);
  await shown.scrollIntoViewIfNeeded();
}

/** A list draws a batch every 50 ms. Counted in the page's own turns, this pause means the same on a busy machine. */
export const letListsDraw = (page: Page, turns: number): Promise<void> =>
  page.evaluate(async (count) => {
    for (let turn = 0; turn < count; turn += 1) {
      await new Promise((resolve) => setTimeout(resolve, 50));
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
  }, turns);

/** Runs in the page before the app. */
function reportNestedLists(): void {
  const { setTimeout: start } = globalThis;
  function startOrReport(run: () => void, ...rest: [pause?: number]): ReturnType<typeof start> | undefined {
    if (rest[0] !== 50 || !String(run).includes('setupWebWheelHandler')) return start(run, ...rest);
    console.error('A list lies inside another one.');
    return undefined;
  }
  Object.assign(globalThis, { setTimeout: startOrReport });
}

/** A list inside a list goes blank further down, and asks for its scroller every 50 ms for ever. */
export const watchLists = (context: BrowserContext): Promise<unknown> => context.addInitScript(reportNestedLists);
