import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import { Linking } from 'react-native';

import { SocialMediaCard } from '.';

const PHOTOS = { image: 'https://photos.example/logo.png', urlToOpen: 'https://photos.example/us' };

test.each([
  ['a hidden card', { shouldShow: false, images: [PHOTOS] }],
  ['a card without pages to follow', { title: 'Follow us', images: [null] }],
])('%s: nothing shows', async (_, props) => {
  await render(<SocialMediaCard {...props} />);
  expect(screen.root).toBeUndefined();
});

test.each([
  [true, PHOTOS.urlToOpen, 1],
  [false, PHOTOS.urlToOpen, 0],
  [true, undefined, 0],
])('where opening is possible (%p), the page %s opens %d times', async (canOpen, urlToOpen, times) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await render(<SocialMediaCard images={[{ ...PHOTOS, urlToOpen }]} />);
  await fireEvent.press(screen.getByRole('link'));
  await act(async () => {});
  expect(openURL).toHaveBeenCalledTimes(times);
});

test('it shows whatever a page sends', async () => {
  const card = (
    <SocialMediaCard
      title="Follow us"
      images={[{ ...PHOTOS, color: { imageBackgroundColor: 'white' } }]}
      color={{ titleColor: 'black', backgroundColor: 'white' }}
      layout={{ marginTop: 8 }}
    />
  );
  expect(await faultsWhenSpoilt(card)).toEqual([]);
});
