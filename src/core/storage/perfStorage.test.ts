/*
 * Runs the perfStorage functions against MMKVStorage, spying on it where a read must be ruled out
 * or a write must fail.
 */
import { MMKVStorage } from './MMKVStorage';
import { deleteKeyInPerfStorage, getKeyFromPerfStorage, setKeyInPerfStorage } from './perfStorage';

// Takes the spies off again, so that no later test meets a store that throws.
afterEach(() => jest.restoreAllMocks());

test('a known value costs no read of the store', async () => {
  await setKeyInPerfStorage('tljwt', 'token');
  // Set up after the write, so that it watches only the read below.
  const getString = jest.spyOn(MMKVStorage, 'getString');
  expect(await getKeyFromPerfStorage('tljwt')).toBe('token');
  expect(getString).not.toHaveBeenCalled();
});

test('an empty value leaves the older text in force, a deletion nothing', async () => {
  await setKeyInPerfStorage('tljwt', 'token');
  // Refused by setItem before it touches memory or store, so "token" survives.
  await setKeyInPerfStorage('tljwt', '');
  expect(await getKeyFromPerfStorage('tljwt')).toBe('token');
  await deleteKeyInPerfStorage('tljwt');
  expect(await getKeyFromPerfStorage('tljwt')).toBe('');
});

test('a value that cannot be stored still serves this run', async () => {
  await setKeyInPerfStorage('tljwt', 'old');
  jest.spyOn(MMKVStorage, 'set').mockImplementation(() => {
    throw new Error('The disk is full.');
  });
  await setKeyInPerfStorage('tljwt', 'new');
  expect(await getKeyFromPerfStorage('tljwt')).toBe('new');
});
