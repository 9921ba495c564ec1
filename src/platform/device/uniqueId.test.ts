/** The id that a browser gets in a run of its own, asked for twice. */
async function startInBrowser(): Promise<string[]> {
  // Drops the loaded modules, and with them the id that uniqueId holds in memory, which is what a
  // new start of the app amounts to.
  jest.resetModules();
  const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
  // Has to be the copy of react-native loaded after the reset, since uniqueId loads that same one.
  jest.replaceProperty(Platform, 'OS', 'web');
  const { getUniqueId } = jest.requireActual<typeof import('./uniqueId')>('./uniqueId');
  return [await getUniqueId(), await getUniqueId()];
}

test('a browser keeps its id: across starts, or for the run when its storage is blocked', async () => {
  // The fake storage isn't in place yet, so only the module's memory can make both answers equal.
  const [blocked, again] = await startInBrowser();
  expect(blocked).toMatch(/\S{20}/);
  expect(again).toBe(blocked);

  const values = new Map<string, string>();
  const localStorage = {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => void values.set(key, value),
  };
  Object.assign(globalThis, { localStorage });
  const [first] = await startInBrowser();
  // This start has an empty memory, so the same id can only come from the map.
  expect(await startInBrowser()).toEqual([first, first]);
});
