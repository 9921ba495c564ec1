import AsyncStorage from '@react-native-async-storage/async-storage';

import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { MMKVStorage } from './MMKVStorage';
import { clearKeyFromMemory, ProtectedStorageAsync as storage } from './ProtectedStorageAsync';

beforeEach(() => storage.clearAll());
afterEach(() => jest.restoreAllMocks());

const cyclic: Record<string, unknown> = {};
cyclic.itself = cyclic;

test.each<[string, unknown, boolean, string]>([
  ['a text', '12', true, '12'],
  ['a record', { a: [1] }, true, '{"a":[1]}'],
  ['a bare number', 12, false, 'before'],
  ['a bare boolean', true, false, 'before'],
  ['an empty text', '', false, 'before'],
  ['an empty list', [], false, 'before'],
  ['nothing', null, false, 'before'],
  ['a record that has no JSON', cyclic, false, 'before'],
])('storing %s', async (_, value, isStored, text) => {
  await storage.setItem('key', 'before');
  expect(await storage.setItem('key', value as string)).toBe(isStored);
  expect(await storage.getItem('key')).toBe(text);
  clearKeyFromMemory('key');
  expect(await storage.getItem('key')).toBe(text);
});

test('a value is read from the fast store once, a missing one each time', async () => {
  MMKVStorage.set('known', 'text');
  const getString = jest.spyOn(MMKVStorage, 'getString');
  for (const key of ['known', 'known', 'missing', 'missing']) await storage.getItem(key);
  expect(getString.mock.calls).toEqual([['known'], ['missing'], ['missing']]);
});

test('a value that cannot be stored still serves this run', async () => {
  await storage.setItem('key', 'old');
  jest.spyOn(MMKVStorage, 'set').mockImplementation(() => {
    throw new Error('The disk is full.');
  });
  expect(await storage.setItem('key', 'new')).toBe(false);
  expect(await storage.getItem('key')).toBe('new');
});

test('what is removed or cleared is gone from everywhere', async () => {
  await AsyncStorage.setItem('deep_link_params', '{}');
  await storage.setItem('a', 'text');
  await storage.setItem('b', 'text');
  expect(await storage.removeItem('a')).toBe(true);
  expect([await storage.getItem('a'), await storage.getItem('b')]).toEqual(['', 'text']);
  expect(await storage.clearAll()).toBe(true);
  expect([await storage.getItem('b'), await AsyncStorage.getAllKeys()]).toEqual(['', []]);
});

test('nothing rejects', async () => {
  const fail = () => {
    throw new Error('The disk is full.');
  };
  jest.spyOn(MMKVStorage, 'getString').mockImplementation(fail);
  jest.spyOn(MMKVStorage, 'set').mockImplementation(fail);
  jest.spyOn(MMKVStorage, 'delete').mockImplementation(fail);
  jest.spyOn(MMKVStorage, 'clearAll').mockImplementation(fail);
  const logged = crashReporter.reports().length;

  expect(await storage.getItem('key')).toBe('');
  expect(await storage.setItem('key', 'text')).toBe(false);
  expect(await storage.removeItem('key')).toBe(false);
  expect(await storage.clearAll()).toBe(false);
  expect(crashReporter.reports()).toHaveLength(logged + 4);
});

test.each(['', 5])('the key %j holds nothing', async (key) => {
  expect(await storage.setItem(key as string, 'text')).toBe(false);
  expect(await storage.getItem(key as string)).toBe('');
  expect(await storage.removeItem(key as string)).toBe(false);
});
