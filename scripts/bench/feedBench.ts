import { range } from 'es-toolkit';
import type { Browser } from 'playwright-core';

import type { Backend } from '../../backend/app.ts';
import { PAGE_SIZE } from '../../backend/features/second-opinion/community/questionViews.ts';
import { goTo } from '../../e2e/journey.ts';
import { PHONE } from '../browser.ts';

export const QUESTIONS_IN_FEED = 300;

/** The same back end with a long feed: numbered copies of its first questions, in pages of the usual size. */
export const withLongFeed =
  (fetch: Backend['fetch']): Backend['fetch'] =>
  async (request) => {
    const { origin, pathname, searchParams } = new URL(request.url);
    if (pathname !== '/so/questions') return fetch(request);
    const answer = (await (await fetch(new Request(origin + pathname))).json()) as { data: { questions: object[] } };
    const samples = answer.data.questions.filter((entry) => 'title' in entry);
    const before = (Number(searchParams.get('page')) - 1) * PAGE_SIZE;
    const questions = range(before + 1, before + PAGE_SIZE + 1).map((id) => ({
      ...samples[id % samples.length],
      id,
      title: `Question No. ${id}`,
    }));
    return Response.json({ ...answer, data: { questions, pages: QUESTIONS_IN_FEED / PAGE_SIZE } });
  };

/** Runs in the browser, so that the way there and back isn't measured. */
async function scrollToEnd(list: Element, last: string): Promise<number> {
  const start = await new Promise(requestAnimationFrame);
  let [before, longestFrame] = [start, 0];
  while (!list.textContent.includes(last)) {
    list.scrollTop += 200;
    const now = await new Promise(requestAnimationFrame);
    if (now - start > 180_000) throw new Error('The feed never showed its last question.');
    [before, longestFrame] = [now, Math.max(longestFrame, now - before)];
  }
  return longestFrame;
}

/** The longest frame, in milliseconds, of a steady scroll through the feed of `withLongFeed`. */
export async function measureFeed(browser: Browser, origin: string, slowdown: number): Promise<number> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.goto(origin, { waitUntil: 'networkidle' });
  await goTo(page, 'SecondOpinion');
  const list = page.getByTestId('questionListing');
  await list.waitFor();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const longestFrame = await list.evaluate(scrollToEnd, `No. ${QUESTIONS_IN_FEED}`);
  await context.close();
  return longestFrame;
}
