/*
 * Drives the walkthrough by scroll events and presses, and checks when the begin button shows and
 * which callbacks run. The mark for a finished walkthrough outlives a render, so the order of the
 * steps in the first test matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import OnboardingScreens from '.';

const [onFinish, onSkip] = [jest.fn(), jest.fn()];
beforeEach(() => jest.clearAllMocks());

/**
 * Wraps onFinish in a new function at each call, so drawing it again also hands over a new
 * callback.
 */
const walkthrough = (count: number) => (
  <OnboardingScreens
    carousalData={Array.from({ length: count }, () => ({ title: 'Card' }))}
    onFinishOnboarding={() => onFinish()}
    onSkipButtonClick={onSkip}
  />
);
const canBegin = () => screen.queryByText('Begin your wellness journey') !== null;
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.getByTestId('onboardingCarousel'), {
    nativeEvent: { contentOffset: { x: page * Dimensions.get('window').width } },
  });

test('the button shows for a single card, and from the first last card on for the rest of the run', async () => {
  await render(walkthrough(1));
  expect(canBegin()).toBe(true);
  await render(walkthrough(3));
  // An offset of 1.4 pages rounds to the second card, hence the 1 that skipping reports.
  await swipeTo(1.4);
  expect(canBegin()).toBe(false);
  await fireEvent.press(screen.getByText('SKIP'));
  expect(onSkip.mock.calls).toEqual([[1]]);
  await swipeTo(2);
  await swipeTo(0);
  expect(canBegin()).toBe(true);
  // A fresh walkthrough on its first card has the button at once, because the one before it
  // reached its end.
  await render(walkthrough(3));
  await fireEvent.press(screen.getByText('Begin your wellness journey'));
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('without cards it finishes once, however often it is drawn', async () => {
  await render(walkthrough(0));
  await screen.rerender(walkthrough(0));
  expect(onFinish).toHaveBeenCalledTimes(1);
});
