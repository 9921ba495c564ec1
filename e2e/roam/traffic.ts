import type { Page, Request } from 'playwright-core';

import { isApi } from './trouble.ts';

/** The chat is asked for news all the time, and no screen waits for what analytics is told. */
const BACKGROUND = /^\/chat\/events|\/app-events\//;

function isAwaited(request: Request): boolean {
  const { pathname } = new URL(request.url());
  return request.resourceType() === 'script' || (isApi(pathname) && !BACKGROUND.test(pathname));
}

/** Watches the requests that a screen may be waiting for: for its code, and for its data. */
export function watchTraffic(page: Page) {
  const underWay = new Set<Request>();
  let lastEnd = performance.now();
  function end(request: Request) {
    if (underWay.delete(request)) lastEnd = performance.now();
  }
  page.on('request', (request) => isAwaited(request) && underWay.add(request));
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  // Those of a page that has gone are never reported as ended.
  page.on('domcontentloaded', () => underWay.clear());

  return { quietFor: () => (underWay.size > 0 ? 0 : performance.now() - lastEnd) };
}
