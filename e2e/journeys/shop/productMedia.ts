/*
 * Zooms and swipes through a product's pictures, then plays a reel and closes it. Zoom and
 * position are read from the transform of the slide in the middle of the screen, and swipes are
 * sent as raw touch events. The same swipe is made zoomed in and zoomed out, as it must pan in one
 * case and turn to the next picture in the other.
 */
import { equal } from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { journey } from '../../journey.ts';
import { scrollTo } from '../../scrolling.ts';

/** Waits until the picture in the middle of the slideshow is that large, and moved that far to the left at least. */
const waitForPicture = (page: Page, wanted: { scale: number; leftBy?: number }) =>
  page.waitForFunction(({ scale, leftBy = -Infinity }) => {
    const slide = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('[data-testid=zoomablePicture]');
    if (!slide) return false;
    // In the matrix, a is the horizontal scale and e the shift in pixels, negative to the left.
    // With matrix(3, 0, 0, 3, -120, 0), a wish for scale 3 and leftBy 100 is met, as 120 >= 100. A
    // zoom still under way, say at 2.4, isn't equal to 3, so the wait goes on.
    const { a: zoom, e: x } = new DOMMatrix(getComputedStyle(slide).transform);
    return zoom === scale && -x >= leftBy;
  }, wanted);

/**
 * Goes through the DevTools protocol, which needs a Chromium browser. The finger lands at x = 340
 * and moves in steps of 20 from 320 to 60, so it travels 280 pixels.
 */
async function swipeLeft(page: Page, y: number): Promise<void> {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 340, y }] });
  for (let x = 320; x >= 60; x -= 20) {
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y }] });
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

journey('a customer zooms into a product’s picture and watches a reel', async ({ open, page, see, tap }) => {
  await open('ZV', '/product/onion-shampoo');
  await tap('Picture 2 of 4');
  await see('2/4');

  const { width, height } = page.viewportSize()!;
  const [x, y] = [width / 2, height / 2];
  await waitForPicture(page, { scale: 1 });
  await page.mouse.dblclick(x, y, { delay: 20 });
  await waitForPicture(page, { scale: 3 });
  await swipeLeft(page, y);
  await waitForPicture(page, { scale: 3, leftBy: 100 });
  // The swipe moved the enlarged picture, and the slideshow must not have turned.
  await see('2/4');

  await page.mouse.dblclick(x, y, { delay: 20 });
  await page.waitForFunction(() => document.querySelector('[data-testid=zoomablePicture] style'));
  await swipeLeft(page, y);
  await see('3/4');

  await tap('Close');
  await see('12.5k Reviewed');

  await scrollTo(page, page.getByLabel('Watch this video'));
  await tap('Watch this video');
  await see('See all products');
  // Not being muted and having got past its start shows that a video really plays with sound.
  await page.waitForFunction(() =>
    [...document.querySelectorAll('video')].some((it) => !it.muted && it.currentTime > 0),
  );
  await tap('Close');
  await see('Real people, real results');
  equal(await page.getByText('See all products').count(), 0);
});
