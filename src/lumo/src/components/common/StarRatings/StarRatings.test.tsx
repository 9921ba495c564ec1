/*
 * Checks how a rating is split into the filling of each star, and that partly filled stars in one
 * picture do not share a gradient.
 */
import { render, screen } from '@testing-library/react-native';

import StarRatings, { RatingStar } from '.';
import { starsOf } from './starsOf';

// A small remainder still shows: 4.05 fills the fifth star to 0.4. Ratings above 5 add stars, up
// to 100, and what is no rating gives none.
test.each([
  [4, [1, 1, 1, 1, 0]],
  [5, [1, 1, 1, 1, 1]],
  [0, [0, 0, 0, 0, 0]],
  [3.5, [1, 1, 1, 0.5, 0]],
  [4.05, [1, 1, 1, 1, 0.4]],
  ['4.25', [1, 1, 1, 1, 0.4]],
  ['', [0, 0, 0, 0, 0]],
  [5.5, [1, 1, 1, 1, 1]],
  [7.5, [1, 1, 1, 1, 1, 1, 1]],
  [1e9, Array(100).fill(1)],
  [-2, [0, 0, 0, 0, 0]],
  [undefined, []],
  ['good', []],
  [{ rating: 4 }, []],
])('a rating of %j fills %j', (rating, stars) => {
  expect(starsOf(rating)).toEqual(stars);
});

test('stars that are filled in part keep their own filling', async () => {
  await render(
    <>
      <StarRatings ratings={3.5} />
      <RatingStar fraction={0.7} />
      <RatingStar />
    </>,
  );
  // Looks at the drawn native views, since the gradients have no text or test id to be found by.
  const find = (type: string) => screen.container.queryAll((view) => view.type === type);
  const gradients = find('RNSVGLinearGradient').map(({ props }) => props.name);
  const fillings = find('RNSVGPath').flatMap(({ props }) => props.fill?.brushRef ?? []);
  // Two stars are partly filled, one in the row of 3.5 and the one at 0.7. Plain fillings have no
  // `brushRef` and drop out, so the lists match only if each star points to its own gradient.
  expect(new Set(gradients).size).toBe(2);
  expect(fillings).toEqual(gradients);
});
