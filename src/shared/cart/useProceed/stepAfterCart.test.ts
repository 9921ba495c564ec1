import { stepAfterCart } from './stepAfterCart';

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
