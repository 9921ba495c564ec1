/*
 * Tests the tracker sheets through `TrackerModal`, the way a page uses them, and the time
 * calculation of `reminderMoment` directly. The page is played by the mocks in `actions`, and most
 * checks look at what these were called with. They are shared by the tests and reset before each
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ComponentProps } from 'react';

import type { ICtaPress } from '@/widgets/actions';

import { TrackerModal } from '.';
import { reminderMoment } from './reminderMoment';

const PICTURE = 'https://example.com/gift.png';
const OPTIONS = {
  options: { list: ['Good', 'Bad'].map((label) => ({ id: label.toLowerCase(), label })) },
  button: { text: 'Save' },
};
const REWARD = { image: PICTURE, cta: { label: 'Collect', actionData: { action: 'ENDPOINT' } } };

const actions = {
  onSubmiting: jest.fn(),
  setIsDisplayed: jest.fn(),
  handleOnRewardEarned: jest.fn(),
  onRewardModalCtaClick: jest.fn<Promise<void>, [ICtaPress]>(),
};
/**
 * The record is spread after `isDisplayed`, so a test can close the sheet by passing false. The
 * mocks come last and stay in place.
 */
const sheet = (record: ComponentProps<typeof TrackerModal>) => (
  <TrackerModal isDisplayed {...record} actions={actions} />
);
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => Object.values(actions).forEach((action) => action.mockReset()));

test('an option has to be chosen, and is forgotten at the next opening', async () => {
  await render(sheet(OPTIONS));
  // Nothing is chosen yet, so the button is disabled and this press must not show up among the
  // calls below.
  await press('Save');
  await press('Bad');
  await press('Save');
  expect(actions.onSubmiting.mock.calls).toEqual([[{ id: 'bad', label: 'Bad' }]]);
  // Closing and opening again has to mount the sheet anew, since its choice lives in component
  // state.
  await screen.rerender(sheet({ ...OPTIONS, isDisplayed: false }));
  await screen.rerender(sheet(OPTIONS));
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('the option that is chosen from the start may be named by a text where its id is a number', async () => {
  const options = { list: [{ id: 1, label: 'Good' }], defaultSelected: '1' };
  await render(sheet({ ...OPTIONS, options }));
  await press('Save');
  // The id comes back as the number 1. Had the text '1' been kept as the choice, no option would
  // match and an empty object would be sent.
  expect(actions.onSubmiting.mock.calls).toEqual([[{ id: 1, label: 'Good' }]]);
});

test('a reward is asked for once at a time, again after a failure, and stays open where the answer says so', async () => {
  const call = Promise.withResolvers<void>();
  actions.onRewardModalCtaClick.mockReturnValueOnce(call.promise);
  await render(sheet(REWARD));
  await press('Collect');
  // The first request is still open, so this press must not send another.
  await press('Collect');
  expect(actions.onRewardModalCtaClick).toHaveBeenCalledTimes(1);
  // Resolves without `callBack`, which counts as a failure and makes the button ready again.
  await act(async () => call.resolve());

  actions.onRewardModalCtaClick.mockImplementation(async ({ callBack }) => callBack?.({ closeRewardModal: false }));
  await press('Collect');
  // The label now reads 'Done' and the button is disabled, so the count stays at two.
  await press('Done');
  expect(actions.onRewardModalCtaClick).toHaveBeenCalledTimes(2);
  expect(actions.setIsDisplayed).not.toHaveBeenCalled();
});

test('the back button closes the sheet on top, and a reward then tells the page', async () => {
  // Fills two sheets at once. The reward lies above the options, so the back button has to reach
  // the reward.
  await render(sheet({ ...OPTIONS, ...REWARD, skipRefresh: true }));
  await fireEvent(screen.container.queryAll(({ type }) => type === 'Modal')[0]!, 'requestClose');
  expect(actions.setIsDisplayed.mock.calls).toEqual([[false]]);
  expect(actions.handleOnRewardEarned.mock.calls).toEqual([[{ skipRefresh: true }]]);
});

// The columns are the picked time, the current time and the expected one, each a day and an hour
// of the same month in local time. The third row shows that seconds do not count: 10:45:50 is
// later than 10:45:20, yet it moves to the next day.
test.each([
  ['later today', '05T23:10:00', '05T10:45:20', '05T23:10:00'],
  ['earlier today', '05T09:50:00', '05T10:45:20', '06T09:50:00'],
  ['this very minute', '05T10:45:50', '05T10:45:20', '06T10:45:50'],
  ['on a sheet that was open across midnight', '05T23:50:00', '06T00:10:00', '06T23:50:00'],
  ['on one that was open for days', '05T08:00:00', '07T09:00:00', '08T08:00:00'],
])('a time picked %s lies ahead', (_, ...moments) => {
  const [picked, now, expected] = moments.map((moment) => new Date(`2026-01-${moment}`));
  expect(reminderMoment(picked!, now!)).toEqual(expected);
});

test.each([
  ['device', '13'],
  ['locale', '1'],
] as const)('the hours of the wheel are those of the %s', async (is24hourSource, hour) => {
  // The wheel starts at the current time, so the clock is held at 13:00, an hour that reads
  // differently on the two clocks.
  jest.useFakeTimers({ now: new Date('2026-01-05T13:00:00') });
  await render(sheet({ picker: { timePicker: { is24hourSource } } }));
  expect(screen.getByLabelText('Hour')).toHaveAccessibilityValue({ text: hour });
  jest.useRealTimers();
});

test('bears a spoilt record', async () => {
  const reminder = {
    modalHeading: { title: 'Remind me', icon: PICTURE },
    enableSettings: [
      { reminder: { reminderText: 'Daily', endText: { title: '8:00' } }, toggleSwitch: { isEnable: true } },
    ],
  };
  // Fills the options, the reward and the reminder together, so one run spoils the records of all
  // three.
  const sample = <TrackerModal isDisplayed {...OPTIONS} {...REWARD} {...reminder} title="Well done" />;
  expect(await faultsWhenSpoilt(sample)).toEqual([]);
});
