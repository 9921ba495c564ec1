import type { Page } from 'playwright-core';

/** A list that grows by the body of each request to an address with this ending; null for one without a body. */
export function watchBodies(page: Page, ending: string): Record<string, unknown>[] {
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => request.url().endsWith(ending) && bodies.push(request.postDataJSON()));
  return bodies;
}

/** Keeps the requests to an address from the back end, until the function that it gives is called. */
export async function holdRequests(page: Page, address: RegExp): Promise<() => void> {
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route(address, (route) => released.then(() => route.fallback()));
  return release;
}
