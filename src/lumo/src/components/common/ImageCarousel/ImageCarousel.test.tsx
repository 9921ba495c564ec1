import { fireEvent, render, screen } from '@testing-library/react-native';
import { layOutPages } from '@testing/layOut';
import { Dimensions } from 'react-native';

import ImageCarousel from '.';

const onCarouselCardClick = jest.fn();
const addresses = () =>
  screen.container
    .queryAll(({ props }) => !!props.source)
    .map(({ props }) => [props.source].flat()[0].uri.split('?')[0]);

beforeEach(() => onCarouselCardClick.mockClear());

test('a picture shows and does what its entry says', async () => {
  const analyticsData = { eventName: 'Banner Clicked', eventData: { position: 1 } };
  const images = [
    { url: 'https://a.example/one', altText: 'One', action: 'APP_NAV', actionData: { path: 'Cart' }, analyticsData },
    { url: 'https://a.example/two', image: 'https://a.example/other', altText: 'Two', isDisabled: true },
    null,
    { url: 'https://a.example/three', altText: 'Three', height: 'tall' as never, actionData: null as never },
  ];
  await render(<ImageCarousel data={{ images }} actions={{ onCarouselCardClick }} />);
  await layOutPages(Dimensions.get('window').width, 3);
  await screen.findAllByLabelText('Three');
  expect(addresses()).toEqual(['https://a.example/one', 'https://a.example/other', 'https://a.example/three']);
  for (const name of ['One', 'Two', 'Three']) await fireEvent.press(screen.getAllByLabelText(name)[0]!);
  expect(onCarouselCardClick.mock.calls).toEqual([
    ['APP_NAV', { path: 'Cart' }, analyticsData],
    ['', {}, { eventName: '', eventData: {} }],
  ]);
});

test.each([undefined, null, {}, { images: [] }, { images: 'none' as never, bgColor: '#FFF' }])(
  'there is nothing, not even a band, for %j',
  async (data) => {
    await render(<ImageCarousel data={data} />);
    expect(screen.toJSON()).toBeNull();
  },
);

test('a picture that comes without words still has a spoken label', async () => {
  await render(<ImageCarousel data={{ images: [{ url: 'https://a.example/one' }] }} />);
  expect(screen.getByRole('button', { name: 'Open picture' })).toBeTruthy();
});
