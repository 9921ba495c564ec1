import { fireEvent, render, screen } from '@testing-library/react-native';

import { PhotoPreview } from '.';

const photos = (length: number) =>
  Array.from({ length }, (_, place) => ({ image: `https://example.com/${place}`, reviewId: String(place) }));
const loadedReviewsMap = {
  0: { title: 'First', body: '<b>Bold</b> <a href="https://example.com">link</a>' },
  3: { title: 'Fourth' },
  4: { title: 'Fifth' },
};
const arrow = (name: 'Previous' | 'Next') => screen.getByRole('button', { name: `${name} photo` });

test('it asks for more near the end and at it, and goes on when they have come', async () => {
  const handleLoadMore = jest.fn();
  const preview = (length: number, moreImagesToLoad: boolean) => (
    <PhotoPreview
      isVisible
      data={{ loadedPhotosPreview: photos(length), loadedReviewsMap, moreImagesToLoad }}
      photoIndexFromEnd={2}
      actions={{ handleLoadMore }}
    />
  );
  await render(preview(4, true));
  expect(arrow('Previous')).toBeDisabled();
  expect(screen.getByText('Bold link')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();

  const asked = [];
  for (let press = 0; press < 4; press++) {
    await fireEvent.press(arrow('Next'));
    asked.push(handleLoadMore.mock.calls.length);
  }
  expect(asked).toEqual([0, 1, 2, 2]);
  expect(screen.getByText('Fourth')).toBeOnTheScreen();

  await screen.rerender(preview(5, false));
  await fireEvent.press(arrow('Next'));
  expect(screen.getByText('Fifth')).toBeOnTheScreen();
  expect(arrow('Next')).toBeDisabled();
  expect(handleLoadMore).toHaveBeenCalledTimes(2);
});
