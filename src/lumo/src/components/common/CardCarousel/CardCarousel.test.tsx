/*
 * Covers the carousel and its card separately: first how page actions reach the slides and how the
 * bullets follow a scroll, then what a press on the card's button reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import Carousel, { CardCarousel } from '.';
import { ZV_LIGHT_THEME } from '../../../theme';

test('slides get the page’s actions, and the bullets follow them', async () => {
  const onPress = jest.fn();
  const Slide = ({ name, actions }: { name: string; actions?: { onPress?: () => void } }) => (
    <Text onPress={actions?.onPress}>{name}</Text>
  );
  // The first slide brings an `onPress` of its own. The one call expected on the page's mock shows
  // that the page's action takes its place.
  const slideData = [{ name: 'Sleep', actions: { onPress: () => {} } }, { name: 'Hair' }, { name: 'Skin' }];
  await render(<Carousel slideData={slideData} Slide={Slide} actions={{ onPress }} />);
  await fireEvent.press(screen.getByText('Sleep'));
  expect(onPress).toHaveBeenCalledTimes(1);

  const { width } = ZV_LIGHT_THEME.DIMENSION.window;
  // Slides are as wide as the window, so an offset of two widths stands at the third slide.
  const contentOffset = { x: 2 * width };
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent.scroll(list!, {
    nativeEvent: { contentOffset, contentSize: {}, layoutMeasurement: {} },
  });
  // The bullets are recognised by their height of 6; only the third may have its full colour.
  const bullets = screen.root!.queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === 6);
  expect(bullets.map(({ props }) => StyleSheet.flatten(props.style).backgroundColor)).toEqual([
    'rgba(74, 144, 218, 0.1)',
    'rgba(74, 144, 218, 0.1)',
    'rgba(74, 144, 218, 1)',
  ]);
});

test('the button hands back what it was given, unless it is disabled', async () => {
  const onCarouselCardClick = jest.fn();
  const card = {
    ctaButtonText: 'Book',
    action: 'APP_NAV',
    actionData: { screen: 'Slots' },
    analyticsData: { eventName: 'CTA', eventData: { card: 1 } },
    actions: { onCarouselCardClick },
  };
  const { rerender } = await render(<CardCarousel {...card} />);
  await fireEvent.press(screen.getByText('Book'));
  await rerender(<CardCarousel {...card} isDisabled />);
  await fireEvent.press(screen.getByText('Book'));
  // Two presses but one call, since the second met a disabled button. The three arguments must
  // arrive in this order.
  expect(onCarouselCardClick.mock.calls).toEqual([[card.action, card.actionData, card.analyticsData]]);
});
