/*
 * Checks where `placeInStack` puts the cards of a pile 300 wide: their order from the top, the way
 * of the leaving card, and how many can be seen.
 */
import { placeInStack } from './placeInStack';

const stack = (front: number, count = 4) =>
  Array.from({ length: count }, (_, index) => placeInStack(index, front, count, 300));

/** Indices from the uppermost card down. */
const order = (front: number, count?: number) =>
  stack(front, count)
    .map(({ zIndex }, index) => ({ zIndex, index }))
    .sort((a, b) => b.zIndex - a.zIndex)
    .map(({ index }) => index);

// At 0.4 the leaving card still lies on top; at 0.6 it is past the halfway point and lies at the
// bottom. A front of 4 is card 0 again.
test.each([
  [0, [0, 1, 2, 3]],
  [1, [1, 2, 3, 0]],
  [4, [0, 1, 2, 3]],
  [0.4, [0, 1, 2, 3]],
  [0.6, [1, 2, 3, 0]],
])('with %d in front the cards lie in the order %j', (front, cards) => {
  expect(order(front)).toEqual(cards);
});

test('the front card leaves by its whole width, and only then goes behind the others', () => {
  // At 0.25 the shift is 2 * 300 * 0.25 = 150. It peaks at 0.5 and falls back to 0 as the card
  // returns behind.
  expect([0, 0.25, 0.5, 0.75, 1].map((front) => stack(front)[0]!.x)).toEqual([0, 150, 300, 150, 0]);
  expect(stack(0.5)[0]).toMatchObject({ y: 0, scale: 1, opacity: 1 });
});

test.each([1, 2, 5])('of %d cards, at most three are seen, the front one in full size', (count) => {
  const cards = stack(0, count);
  expect(cards[0]).toMatchObject({ x: 0, y: 0, scale: 1, opacity: 1 });
  expect(cards.filter(({ opacity }) => opacity > 0)).toHaveLength(Math.min(count, 3));
});
