import type { Page } from 'playwright-core';

/** A list that grows by the body of each request to an address with this ending; null for one without a body. */
export function watchBodies(page: Page, ending: string): Record<string, unknown>[] {
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => request.url().endsWith(ending) && bodies.push(request.postDataJSON()));
  return bodies;
}
