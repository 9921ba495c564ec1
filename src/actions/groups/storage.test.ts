/*
 * Calls the storage action's handler directly and reads the key back through the storage module.
 */
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { storageActions } from './storage';

const store = async (key: string, value: unknown) => storageActions.SET_IN_LOCAL_STORAGE!({ key, value }, {} as never);

test.each(['tljwt', 'tlrefreshtoken', 'cart-id', 'api_key_configs', 'user_details', 'storage_sync_async_to_mmkv'])(
  'no page may write "%s"',
  async (key) => {
    // The handler is async, so its throw arrives as a rejection, and the read after it shows that
    // nothing was written beforehand.
    await expect(store(key, 'theirs')).rejects.toThrow('No page may write this key.');
    expect(await ProtectedStorageAsync.getItem(key)).toBe('');
  },
);

test.each([
  ['seen', 'seen'],
  [5, '5'],
  [true, 'true'],
  [{ step: 1 }, '{"step":1}'],
])('%j is stored as a text', async (value, text) => {
  await store('FOCUS_FLOW_home', value);
  expect(await ProtectedStorageAsync.getItem('FOCUS_FLOW_home')).toBe(text);
});
