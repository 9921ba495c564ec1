/*
 * Checks which islands of an answer are kept and how the cart's one is filled in, as a plain
 * function without rendering.
 */
import { getFilteredBottomIslands, type IBottomIslandRecord } from './islands';

const news = { id: 1, display: true, widget: { title: 'News' } };
/**
 * Held back by display: false, and yet shown once the cart has products. Its title has the
 * placeholder twice to show that just the first is replaced.
 */
const cart = {
  id: 'cart',
  type: 'DYNAMIC_CART_NUDGE',
  display: false,
  widget: { title: '__CART_COUNT__ of __CART_COUNT__', image: 'a' },
  analyticsPayload: { from: 'shop' },
};
const cartOfTwo = {
  ...cart,
  display: true,
  widget: { title: '2 of __CART_COUNT__', subtitle: '', image: 'a' },
  analyticsPayload: { from: 'shop', 'Cart Count': 2 },
};

// Closed islands are looked up by id, so the number 1 matches the key “1”, and an entry of false
// doesn't count as closed. Entries that aren't objects, or a list that isn't one, yield nothing
// and don't throw.
test.each<[string, unknown, { cartCount?: number; dismissedNudgeIds?: Record<string, boolean> }, object[]]>([
  ['an empty cart has nothing to say', [cart, news], {}, [news]],
  ['a full one tells how many products it has', [cart, news], { cartCount: 2 }, [cartOfTwo, news]],
  [
    'what was closed stays so',
    [cart, news],
    { cartCount: 2, dismissedNudgeIds: { 1: true, cart: false } },
    [cartOfTwo],
  ],
  [
    'an island without content is none',
    [
      { ...news, widget: {} },
      { ...cart, widget: null },
    ],
    { cartCount: 2 },
    [],
  ],
  ['what the back end holds back', [{ ...news, display: false }, null, 'news'], {}, []],
  ['no list', 'none', {}, []],
])('%s', (_, islands, circumstances, shown) => {
  const all = { cartCount: 0, dismissedNudgeIds: {}, ...circumstances };
  expect(getFilteredBottomIslands(islands as IBottomIslandRecord[], all)).toEqual(shown);
});
