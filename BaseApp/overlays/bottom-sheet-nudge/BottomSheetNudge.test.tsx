/*
 * Checks where a released sheet settles, by calling the snap point functions directly, and then
 * the whole nudge, by putting a record in the store and rendering the container. Fake timers make
 * the delay between closing and acting exact to the millisecond.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useBottomSheetModalNudgeStore } from '@/stores/overlays';
import { nudge } from '@/stores/overlays/nudgeShape';

import { BottomSheetNudgeContainer } from '.';
import { heightsOf, restingHeight } from './snapPoints';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables whose names
 * begin with `mock`.
 */
const mockRun = jest.fn();
jest.mock('@/actions/useAppActions', () => ({ useAppActions: () => ({ handleAppActionsAsync: mockRun }) }));

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * The record is stored first, so the first render already has a sheet to show.
 */
async function open(data: Record<string, unknown>) {
  useBottomSheetModalNudgeStore.getState().setBottomSheetNudgeData(data);
  await render(<BottomSheetNudgeContainer />);
}

beforeEach(() => {
  jest.useFakeTimers();
  mockRun.mockClear();
});
afterEach(() => jest.useRealTimers());

// The window is 1000 high. Between 400 and 900 the middle is 650, so 640 settles at 400 and 660 at
// 900. 300% is cut to 1000. The sheet closes under 0.7 × 400 = 280, hence 290 stays and 270 gives
// undefined.
test.each([
  [undefined, 600, 650],
  [['tall', null, -4, '0%'], 700, 650],
  [['40%', 900], 640, 400],
  [['40%', 900], 660, 900],
  [['40%', '300%'], 1200, 1000],
  [['40%', 900], 290, 400],
  [['40%', 900], 270, undefined],
])('with the snap points %j a sheet let go at %d settles at %s', (snapPoints, height, resting) => {
  expect(restingHeight(heightsOf(nudge({ snapPoints })!.snapPoints, 1000), height)).toBe(resting);
});

test('the button’s actions run when the sheet has gone', async () => {
  await open({ cta: { label: 'Go', actions: [{ action: 'ENDPOINT' }] } });
  await fireEvent.press(screen.getByText('Go'));
  expect(screen.toJSON()).toBeNull();
  await pass(149);
  expect(mockRun).not.toHaveBeenCalled();
  await pass(1);
  expect(mockRun.mock.calls).toEqual([[[{ action: 'ENDPOINT' }]]]);
});

test('it makes way for the sheet of a link in its text', async () => {
  await open({ subtitle: 'See the <a href="https://a.example/terms">terms</a>' });
  await fireEvent.press(screen.getByRole('link'));
  await pass(150);
  expect(screen.toJSON()).toBeNull();
  expect(mockRun.mock.lastCall).toMatchObject([[{ actionData: { url: 'https://a.example/terms' } }]]);
});

// The one button left is the backdrop labelled Close, which shows that an empty label gives no
// button of its own.
test('a spoilt record shows what it can, and the back button closes it', async () => {
  await open({ header: 'Hello', bodyTexts: [{}, 'Line'], logo: 4, backgroundColor: [], cta: { label: '' } });
  expect(screen.getByText('Line')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')).toEqual([screen.getByLabelText('Close')]);
  await fireEvent(screen.getByTestId('modal'), 'requestClose');
  expect(screen.toJSON()).toBeNull();
});
