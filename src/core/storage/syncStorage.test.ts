import mockOldStore from '@react-native-async-storage/async-storage/jest/async-storage-mock';

/**
 * The "mock" prefix lets the hoisted jest.mock factories below refer to these variables.
 */
const mockFastStore = new Map<string, string>();
let mockIsLasting = true;

jest.mock('@react-native-async-storage/async-storage', () => mockOldStore);
jest.mock('./MMKVStorage', () => ({
  MMKVStorage: {
    // Absent must be null, not undefined: syncStorage copies a text only where getString gives
    // exactly null.
    getString: (key: string) => mockFastStore.get(key) ?? null,
    set: (key: string, text: string) => void mockFastStore.set(key, text),
    // Read at each call, so a test can change the answer after the mock is made.
    isLasting: () => mockIsLasting,
  },
}));

function startApp(os: 'android' | 'web' = 'android') {
  // A fresh module has no remembered run, as after a real launch. React Native is reloaded too, so
  // the platform must be set after this and before syncStorage loads.
  jest.resetModules();
  jest.replaceProperty(jest.requireActual<typeof import('react-native')>('react-native').Platform, 'OS', os);
  return jest.requireActual<typeof import('./syncStorage')>('./syncStorage').syncStorage;
}

/**
 * One record to move, one that a test may find already replaced, and one on the list of those that
 * stay.
 */
const OLD = { user_details: '{"id":1}', 'cart-id': 'old cart', deep_link_params: '{"utmSource":"ad"}' };
const oldStore = async () => Object.fromEntries(await mockOldStore.multiGet(await mockOldStore.getAllKeys()));

beforeEach(async () => {
  mockIsLasting = true;
  mockFastStore.clear();
  await mockOldStore.clear();
  await mockOldStore.multiSet(Object.entries(OLD));
  // Clears the counted calls but keeps the mock's behaviour, so multiRemove is counted per test.
  jest.clearAllMocks();
});

test('moves the old store once, behind what is newer, and leaves the records of persisted stores', async () => {
  mockFastStore.set('cart-id', 'new cart').set('api_key_configs', '{}');
  const syncStorage = startApp();
  // Both calls share one run. The restart on the next line finds the done mark and returns early,
  // hence a single multiRemove.
  await Promise.all([syncStorage(), syncStorage()]);
  await startApp()();

  expect(Object.fromEntries(mockFastStore)).toEqual({
    api_key_configs: '{}',
    'cart-id': 'new cart',
    user_details: OLD.user_details,
    storage_sync_async_to_mmkv: 'true',
  });
  expect(await oldStore()).toEqual({ deep_link_params: OLD.deep_link_params });
  expect(mockOldStore.multiRemove).toHaveBeenCalledTimes(1);
});

test('a failure loses nothing, and the next start tries again', async () => {
  mockFastStore.set('tljwt', 'token');
  // Fails once only, because oldStore reads through multiGet as well.
  jest.mocked(mockOldStore.multiGet).mockRejectedValueOnce(new Error('The disk is busy.'));
  await startApp()();
  expect(Object.fromEntries(mockFastStore)).toEqual({ tljwt: 'token' });
  expect(await oldStore()).toEqual(OLD);

  await startApp()();
  expect(mockFastStore.get('user_details')).toBe(OLD.user_details);
});

// The values are still copied for this run, but without the done mark or the removal, so the next
// start can copy them again.
test('a run that forgets its values at the end leaves the old store as it is', async () => {
  mockIsLasting = false;
  await startApp()();
  expect(mockFastStore.get('user_details')).toBe(OLD.user_details);
  expect(await oldStore()).toEqual(OLD);
});

test('a browser, where both stores are one, moves nothing', async () => {
  await startApp('web')();
  expect(mockFastStore.size).toBe(0);
  expect(await oldStore()).toEqual(OLD);
});
