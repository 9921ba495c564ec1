/*
 * Checks that shared records are kept per back end.
 */
import { createShared } from './site.ts';

test('features share a record, back ends don’t', () => {
  // Both calls must pass this very function, as it is the key.
  const newCarts = () => new Map<string, number>();
  const [zorvan, ravelle] = [createShared(), createShared()];
  zorvan(newCarts).set('guest', 2);
  expect(zorvan(newCarts).get('guest')).toBe(2);
  expect(ravelle(newCarts).size).toBe(0);
});
