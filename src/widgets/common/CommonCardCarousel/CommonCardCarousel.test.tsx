/*
 * Checks the carousel's bullets by their drawn widths. The null entry is dropped before the
 * indexes are given out, so 'Hair' stands third in the data but is drawn as '1 Hair'.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { ZV_LIGHT_THEME } from '@/lumo/src/theme';

import CommonCardCarousel from '.';

/**
 * Each slide is as wide as the window, so a scroll offset can be told as a share of this width.
 */
const { width } = ZV_LIGHT_THEME.DIMENSION.window;
const Card = ({ name, index }: { name: string; index: number }) => <Text>{`${index} ${name}`}</Text>;

/** Their widths; the active one is the longest. */
const bullets = () =>
  screen
    .root!.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === 4)
    .map(({ props }) => StyleSheet.flatten(props.style).width);

test('the bullet of the nearer card is the active one', async () => {
  await render(<CommonCardCarousel data={[{ name: 'Sleep' }, null, { name: 'Hair' }]} Component={Card} />);
  expect(screen.getByText('0 Sleep')).toBeOnTheScreen();
  expect(screen.getByText('1 Hair')).toBeOnTheScreen();
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  for (const [share, widths] of [
    [0.4, [16, 4]],
    [0.6, [4, 16]],
  ] as const) {
    // At 0.4 of a slide the first card is still the nearer one and the widths are 16 and 4; at 0.6
    // they have changed places.
    const contentOffset = { x: share * width };
    await fireEvent.scroll(list!, { nativeEvent: { contentOffset, contentSize: {}, layoutMeasurement: {} } });
    expect(bullets()).toEqual(widths);
  }
});

test.each([
  [[{ name: 'Sleep' }], 1],
  [[], 0],
  [undefined, 0],
])('%j needs no bullets', async (data, cards) => {
  await render(<CommonCardCarousel data={data} Component={Card} />);
  expect(screen.queryAllByText(/Sleep/)).toHaveLength(cards);
  // Without cards the component returns null and there is no root to search, so `toJSON` is asked
  // first.
  expect(screen.toJSON() ? bullets() : []).toEqual([]);
});
