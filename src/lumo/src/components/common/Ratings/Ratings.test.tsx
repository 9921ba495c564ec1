/*
 * Renders the badge with ratings that have to show and with others that must leave no output at
 * all.
 */
import { render, screen } from '@testing-library/react-native';

import Ratings from '.';

test.each([
  [4.5, '4.5'],
  ['4.0', '4.0'],
])('the rating %p reads %s, with a star', async (rating, text) => {
  await render(<Ratings rating={rating} />);
  expect(screen.getByTestId('productRating')).toHaveTextContent(text);
  expect(screen.getByTestId('productRatingStar')).toBeOnTheScreen();
});

// `{}` is truthy, so it is the empty result of `textOf` that stops it.
test.each([0, '', null, undefined, {}])('the rating %j shows no badge', async (rating) => {
  await render(<Ratings rating={rating as number} />);
  expect(screen.toJSON()).toBeNull();
});
