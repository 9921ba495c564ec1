import type { Page } from 'playwright-core';

/** Runs in the page, on a list of all its functions: the stores of the app are among them. */
function searchMemory(this: unknown[], texts: string[]): string[] {
  const traces: string[] = [];
  const seen = new Set<unknown>();
  function search(value: unknown, place: string) {
    if (typeof value === 'string' || typeof value === 'number') {
      if (texts.some((text) => String(value).includes(text))) traces.push(place);
    }
    if (typeof value !== 'object' || value === null || value instanceof Node || seen.has(value)) return;
    seen.add(value);
    const entries = value instanceof Map || value instanceof Set ? [...value.entries()] : Object.entries(value);
    for (const [key, inner] of entries) {
      search(key, `${place}, a key`);
      search(inner, `${place}.${String(key)}`);
    }
  }

  for (const it of this) {
    const { getState, getInitialState } = it as Record<string, unknown>;
    if (typeof getState === 'function' && typeof getInitialState === 'function') search(getState(), 'store');
  }
  const { queryCache } = testBridge;
  for (const { queryKey, state } of queryCache.getQueryCache().getAll() as Record<string, unknown>[]) {
    search({ queryKey, state }, 'query');
  }
  for (const { state } of queryCache.getMutationCache().getAll() as Record<string, unknown>[])
    search(state, 'mutation');
  search(Object.entries(sessionStorage), 'sessionStorage');
  return traces;
}

async function findInMemory(page: Page, texts: string[]): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  const { result } = await session.send('Runtime.evaluate', { expression: 'Function.prototype' });
  const { objects } = await session.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
  const found = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: searchMemory.toString(),
    arguments: [{ value: texts }],
    returnByValue: true,
  });
  await session.detach();
  if (found.exceptionDetails) throw new Error(found.exceptionDetails.exception?.description);
  return found.result.value as string[];
}

/** Every place where the app keeps one of these texts: what is stored, its stores, and its cache of answers. */
export async function findTraces(page: Page, texts: string[]): Promise<string[]> {
  const { cookies, origins } = await page.context().storageState();
  const stored = [cookies, ...origins.map(({ localStorage }) => localStorage)].flat();
  const traces = stored.filter((entry) => texts.some((text) => JSON.stringify(entry).includes(text)));
  return [...traces.map(({ name }) => `stored ${name}`), ...(await findInMemory(page, texts))];
}
