import { cartStage } from './cartStage';
import { stepAfterCart } from './stepAfterCart';

test.each([
  ['the first fetch', { outcome: 'pending' }, 'loading'],
  ['an add that began on another screen', { isBusy: true }, 'loading'],
  ['a failed fetch', { outcome: 'failed' }, 'failed'],
  ['a failed fetch of known lines', { outcome: 'failed', hasLines: true, itemCount: 1 }, 'known'],
  ['a count told while the screen was covered', { outcome: 'away', itemCount: 1 }, 'loading'],
  ['a count without lines', { itemCount: 1 }, 'failed'],
  ['an empty cart', {}, 'known'],
] as const)('%s', (_, knowledge, stage) => {
  expect(cartStage({ outcome: 'done', hasLines: false, itemCount: 0, isBusy: false, ...knowledge })).toBe(stage);
});

test.each([
  [{ isLoggedIn: false, haveAddressesBeenFetched: false }, 'login'],
  [{ haveAddressesBeenFetched: false }, 'payment'],
  [{ hasAddresses: true, addressCount: 2 }, 'payment'],
  [{ addressCount: 2 }, 'partnerAddresses'],
  [{}, 'newAddress'],
])('%j goes on to %s', (customer, step) => {
  const known = { isLoggedIn: true, haveAddressesBeenFetched: true, hasAddresses: false, addressCount: 0 };
  expect(stepAfterCart({ ...known, ...customer })).toBe(step);
});
