/*
 * Drives the journey through its wrapper the way a customer would, by tapping stages, swiping
 * pages and pressing the button. What is open is read from the number of step texts on the screen.
 * The app's actions are mocked, while the reported events are collected and compared.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { StyleSheet } from 'react-native';

import { useAppActions } from '@/actions';
import { ZV_LIGHT_THEME } from '@/lumo/src/theme';

import { HealthJourneyWrapper } from '.';

jest.mock('@/actions');
const handleAppAction = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppAction } as never);

const cta = { label: 'Ask your doctor', action: 'APP_NAV', actionData: { path: 'Chat' } };
/**
 * Each stage covers a different case: the first has two pages and a button, the second a button
 * without pages, the third a page but neither a name nor a button.
 */
const STAGES = [
  { name: 'Month 1', eachStage: [{ steps: ['Drink'] }, { steps: ['Sleep'] }], cta },
  { name: 'Month 2', isCurrent: true, cta },
  { stepTitle: 'Later', eachStage: [{ steps: ['Wait'] }] },
];

/**
 * The count tells which stage is open: 2 for "Month 1", whose two pages hold a step each, 1 for
 * "Later" and 0 when all are closed.
 */
const openSteps = () => screen.queryAllByTestId('personalizedHelathJourneyStepText').length;

test('one stage at a time is open, and each tap is told', async () => {
  await render(<HealthJourneyWrapper planStages={STAGES} selectedStageText="You are here" />);
  expect(openSteps()).toBe(0);
  expect(screen.getAllByText('You are here')).toHaveLength(1);
  await fireEvent.press(screen.getByText('Month 1'));
  expect(openSteps()).toBe(2);
  await fireEvent.press(screen.getByText('Later'));
  expect(openSteps()).toBe(1);
  await fireEvent.press(screen.getByText('Later'));
  expect(openSteps()).toBe(0);
  // Three taps make three events, the closing one included. The last two have no month because
  // that stage has only a stepTitle.
  expect((await propertiesOf('Journey Viewed')).map(({ Month }) => Month)).toEqual(['Month 1', undefined, undefined]);
});

test('an open stage has its button, also without pages', async () => {
  await render(<HealthJourneyWrapper planStages={STAGES} />);
  await fireEvent.press(screen.getByText('Month 2'));
  await fireEvent.press(screen.getByText(cta.label));
  expect(handleAppAction).toHaveBeenCalledWith(cta);
});

test('a single stage stays open; its bullets follow the pages, from the first one again when they are new', async () => {
  await render(<HealthJourneyWrapper planStages={STAGES} />);
  // Bullets have no label to go by, so they are found by their height of 4, and the active one by
  // the primary colour.
  const activeBullets = () =>
    screen.container
      .queryAll(({ props }) => StyleSheet.flatten(props.style)?.height === 4)
      .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor === ZV_LIGHT_THEME.DLS.COLOR.PRIMARY[500]);
  const toggle = () => fireEvent.press(screen.getByText('Month 1'));

  await toggle();
  expect(activeBullets()).toEqual([true, false]);
  const [pager] = screen.container.queryAll(({ props }) => !!props.pagingEnabled);
  // One page's width, the window less 64, so this offset lands exactly on the second page.
  const contentOffset = { x: ZV_LIGHT_THEME.DIMENSION.window.width - 64 };
  await fireEvent.scroll(pager!, { nativeEvent: { contentOffset, contentSize: {}, layoutMeasurement: {} } });
  expect(activeBullets()).toEqual([false, true]);
  // Closing the stage takes its pages off the screen, and opening it again starts from the first
  // bullet.
  await toggle();
  await toggle();
  expect(activeBullets()).toEqual([true, false]);

  // With one stage left, the tap clears the open position, but the stage stays open and both of
  // its steps remain.
  await screen.rerender(<HealthJourneyWrapper planStages={STAGES.slice(0, 1)} />);
  await toggle();
  expect(openSteps()).toBe(2);
});
