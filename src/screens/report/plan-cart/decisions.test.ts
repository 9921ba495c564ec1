import { calculateCompliance, getAnalyticsData, missingFrom } from './planLines';
import { rxCartAccess } from './rxCartAccess';

test.each([
  [2, 1, '67'],
  [1, 7, '13'],
  [2, 0, '100'],
  [0, 3, '0'],
  [undefined, undefined, 0],
])('%s kept and %s removed make %j percent', (kept, removed, percent) => {
  expect(calculateCompliance(kept, removed)).toBe(percent);
});

test('a line without a product keeps its place in the reports', () => {
  const lines = [{ item: { urlKey: 'oil', title: 'Oil' } }, {}];
  expect(getAnalyticsData(lines)).toEqual({ productId: 'oil,', productName: 'Oil,' });
  expect(getAnalyticsData()).toBeNull();
});

test('the cart holds a product under either of its keys, but not as a gift', () => {
  const line = (sku: string, urlKey: string, freeProduct = false) => ({
    quantity: 1,
    freeProduct,
    item: { sku, urlKey },
  });
  const lines = [line('A', 'oil'), line('B', 'serum'), line('C', 'comb', true)];
  expect(missingFrom(lines, { oil: 1, B: 1, comb: 1, mask: 2 })).toEqual({ comb: 1, mask: 2 });
});

const of = (userId?: string) => ({ prescription: { userId } });

test.each([
  ['a guest', { isLoggedIn: false }, '', 'pending', 'wait'],
  ['no token', {}, '', 'pending', 'show'],
  ['a lookup under way', {}, 't', 'pending', 'wait'],
  ['a failed lookup', {}, 't', 'failed', 'fail'],
  ['an unknown token', {}, 't', 'unknown', 'refuse'],
  ['the patient, while she is fetched anew', { isKnown: false }, 't', of('7'), 'show'],
  ['somebody not yet known', { isKnown: false, userId: '' }, 't', of('7'), 'wait'],
  ['somebody else', {}, 't', of('8'), 'refuse'],
  ['a prescription without a patient', { userId: '' }, 't', of(), 'refuse'],
] as const)('the prescription’s cart and %s', (_, visitor, token, lookup, access) => {
  expect(rxCartAccess({ isKnown: true, isLoggedIn: true, userId: '7', ...visitor }, token, lookup)).toBe(access);
});
