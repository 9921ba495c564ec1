import type { BrowserContext, Page } from 'playwright-core';

interface Store {
  getState: () => unknown;
}

declare const appStores: Store[];

/**
 * Runs in the page before the app, whose stores are each made with a call of `Object.assign`. To search the browser's
 * memory for them instead would end a page that shows animations.
 */
function collectStores(): void {
  const stores: unknown[] = [];
  const { assign } = Object;
  Object.assign = (target: object, ...sources: Record<string, unknown>[]) => {
    stores.push(...sources.filter((source) => typeof source?.getInitialState === 'function'));
    return assign(target, ...sources);
  };
  assign(globalThis, { appStores: stores });
}

/** Makes the pages that are opened from now on searchable. */
export const watchStores = (context: BrowserContext): Promise<unknown> => context.addInitScript(collectStores);

/** Runs in the page. */
function searchMemory(texts: string[]): string[] {
  const traces: string[] = [];
  const seen = new Set<unknown>();
  function search(value: unknown, place: string) {
    if (typeof value === 'string' && texts.some((text) => value.includes(text))) traces.push(place);
    // As a whole: sooner or later the digits of a time hold any short id.
    if (typeof value === 'number' && texts.includes(String(value))) traces.push(place);
    if (typeof value !== 'object' || value === null || value instanceof Node || seen.has(value)) return;
    seen.add(value);
    const entries = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value);
    for (const [key, inner] of entries) {
      search(key, `${place}, a key`);
      search(inner, `${place}.${String(key)}`);
    }
  }

  for (const { getState } of appStores) search(getState(), 'store');
  const { queryCache } = testBridge;
  for (const { queryKey, state } of queryCache.getQueryCache().getAll() as Record<string, unknown>[]) {
    search({ queryKey, state }, 'query');
  }
  for (const { state } of queryCache.getMutationCache().getAll() as Record<string, unknown>[])
    search(state, 'mutation');
  search(Object.entries(sessionStorage), 'sessionStorage');
  return traces;
}

/** Every place where the app keeps one of these texts: what is stored, its stores, and its cache of answers. */
export async function findTraces(page: Page, texts: string[]): Promise<string[]> {
  const { cookies, origins } = await page.context().storageState();
  const stored = [cookies, ...origins.map(({ localStorage }) => localStorage)].flat();
  const traces = stored.filter((entry) => texts.some((text) => JSON.stringify(entry).includes(text)));
  return [...traces.map(({ name }) => `stored ${name}`), ...(await page.evaluate(searchMemory, texts))];
}
