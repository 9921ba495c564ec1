import { range } from 'es-toolkit';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { resetCustomer } from '@/session/customer';

import { addToProductQueue, getRecentPdpItemsAsString, startRecentProducts } from '.';

beforeAll(startRecentProducts);

test.each([
  ['a product that is opened again moves to the end', '[]', ['a', 'b', 'a'], 'b,a'],
  ['the last eight are kept', '[]', range(9).map(String), '1,2,3,4,5,6,7,8'],
  ['a broken list is replaced', '["a", ', ['b'], 'b'],
  ['so is what is no list', '{"a": 1}', ['b'], 'b'],
])('%s, also when they are opened at once', async (_, stored, opened, kept) => {
  await ProtectedStorageAsync.setItem('RECENT_PDP', stored);
  await Promise.all(opened.map(addToProductQueue));
  expect(await getRecentPdpItemsAsString()).toBe(kept);
});

test('the next customer finds none, not even one that was being added', async () => {
  await Promise.all([addToProductQueue('a'), resetCustomer()]);
  expect(await getRecentPdpItemsAsString()).toBe('');
});
