import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';
import { createStandIn, type StandIn } from '@testing/standIn';

import { installActions } from '@/actions/actionTable';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { toast } from '@/core/toast';
import { useUserPreferenceStore } from '@/core/userPreferences';

import { BROKEN_CARDS, firstTask, LANGUAGE, REMINDERS } from '../../../../../backend/data/onboarding/cards.ts';
import { step, viewFor } from '../step';
import { ON_BOARDING_WIDGET_MAP } from '../widgetMap';
import { reminderList, toggled } from './reminderList';

jest.mock('@/core/errors/logError');
jest.mock('@/core/toast');

const TASK = firstTask({ brand: 'ZV', origin: 'http://stand.in' });
const CONFIRMATION = 'See! its just that simple!';
const [onComplete, reportEvent] = [jest.fn(), jest.fn()];
let standIn: StandIn;

// Catches the event's data where it would be reported, so tests can compare it with the body of
// the request.
beforeAll(() => installActions({ TRIGGER_EVENTS: (data) => reportEvent(data.eventData) }));
beforeEach(() => {
  jest.clearAllMocks();
  // These three stay real, so work queued on them still runs while the faked clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  standIn = createStandIn();
  connectCore({ fetch: standIn.fetch });
});
afterEach(() => jest.useRealTimers());

const viewOf = (sent: object) => viewFor(step(sent)!, ON_BOARDING_WIDGET_MAP);

/**
 * The changes are laid over data that step has already read, so they reach the view exactly as
 * written, null included.
 */
function show(sent: object, changes: object = {}) {
  const [stepData, View] = [step(sent)!, viewOf(sent)!];
  return render(<View data={{ ...stepData.data, ...changes }} stepData={stepData} onComplete={onComplete} />, {
    wrapper: QueryProvider,
  });
}
const tap = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The async form also lets promise callbacks run between timers, which is needed where a timer's
 * work is awaited.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const bodies = () => standIn.requests.map(({ body }) => body);
const movedOn = () => waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1), { timeout: 5000 });

test('the language is saved beside the other preferences, and goes to the request and the event', async () => {
  await ProtectedStorageAsync.setItem('USER_PREFERENCES', { tllang: 'en', other: 1 });
  await show(LANGUAGE);
  // Nothing is chosen yet, so this press must send nothing; the single body expected below proves
  // it.
  await tap('Submit');
  await tap('Hindi');
  await tap('Submit');
  await movedOn();
  expect(await readStoredRecord('USER_PREFERENCES')).toEqual({ tllang: 'hi', other: 1 });
  expect(useUserPreferenceStore.getState().userPreference).toEqual({ tllang: 'hi', other: 1 });
  expect(bodies()).toEqual([{ language: 'hi' }]);
  expect(reportEvent.mock.calls).toEqual([[{ label: 'Hindi', value: 'hi' }]]);
});

test('a language without a code is English, also in a step without actions', async () => {
  await show(BROKEN_CARDS.brokenLanguage);
  await tap('English');
  await tap('Submit');
  await movedOn();
  expect(await readStoredRecord('USER_PREFERENCES')).toMatchObject({ tllang: 'en' });
});

// Numbers come first in rising order, then names in the order they were ticked, then the typed
// text. 'a' ticked three times is on, off and on again, and keeps its first place. An even number
// of ticks cancels out, while 0, an empty value and blank text give no reminder. 'constructor' is
// there because a plain object inherits that name, so a careless lookup would take it as already
// ticked.
test.each<[(string | number)[], string, (string | number)[]]>([
  [['night', 20, 'noon', 8], 'Gym', [8, 20, 'night', 'noon', 'Gym']],
  [['a', 'b', 'a', 'a'], '', ['a', 'b']],
  [['a', 'a', 0, ''], '  ', []],
  [['constructor'], '', ['constructor']],
])('ticking %j and typing "%s" gives the reminders %j', (ticks, custom, expected) => {
  const chosen = ticks.map((value) => ({ value, label: 'Label' })).reduce(toggled, {});
  expect(reminderList(chosen, custom)).toEqual(expected);
});

test('reminders are sent and confirmed, and the flow moves on a little later', async () => {
  await show(REMINDERS);
  await tap('Before bed, at 10');
  await fireEvent.changeText(screen.getByPlaceholderText('Set a Custom Reminder'), 'After the gym');
  await tap('Set reminders');
  await screen.findByText(CONFIRMATION);
  expect(bodies()).toEqual([{ reminders: ['night', 'After the gym'] }]);
  expect(reportEvent).toHaveBeenCalledWith({ reminders: 'night,After the gym', reminderCount: 2 });
  // Stays short of the confirmation's 2000 milliseconds; the 500 that follow complete them.
  await pass(1500);
  expect(onComplete).not.toHaveBeenCalled();
  await pass(500);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('a step that is closed during its confirmation moves nothing', async () => {
  const { unmount } = await show(BROKEN_CARDS.brokenReminders);
  await tap('Submit');
  await screen.findByText(CONFIRMATION);
  await unmount();
  // The full length of the confirmation, so a timer that outlived the step would fire here.
  await pass(2000);
  expect(onComplete).not.toHaveBeenCalled();
});

// The flow moves on after a failed request, with a warning and without the confirmation.
test('reminders that were not saved are not confirmed', async () => {
  standIn.faults.set({ path: '/portal/growth/onboarding/reminders', kind: 'failing' });
  await show(REMINDERS);
  await tap('Set reminders');
  await movedOn();
  expect(toast).toHaveBeenCalledWith('warning', expect.any(String));
  expect(screen.queryByText(CONFIRMATION)).toBeNull();
});

describe.each([
  ['language', LANGUAGE, ['English'], 'Submit'],
  ['reminders', REMINDERS, [], 'Set reminders'],
  ['task', TASK, [], 'Mark as done'],
])('the %s card', (_, sent, choices, name) => {
  async function press(times: number, changes?: object) {
    // Holds the request back for half a second, so the second press comes while the first is still
    // being handled.
    standIn.faults.set({ path: '/portal/growth/*', kind: 'slow', delay: 500 });
    await show(sent, changes);
    for (const choice of choices) await tap(choice);
    for (let done = 0; done < times; done += 1) await fireEvent.press(screen.getByRole('button', { name }));
  }

  test('sends once for two presses', async () => {
    await press(2);
    await waitFor(() => expect(onComplete).toHaveBeenCalled(), { timeout: 5000 });
    expect(bodies()).toHaveLength(1);
    // A second press is dropped quietly; it must not be shown to the user as a failure.
    expect(toast).not.toHaveBeenCalledWith('warning', expect.anything());
  });

  test('stays when it is told to', async () => {
    await press(1, { nextStep: false, actions: null });
    // Longer than the reminders' confirmation, so a late move by that card would be noticed too.
    await pass(3000);
    expect(onComplete).not.toHaveBeenCalled();
  });
});

// An empty list of choices would leave the user stuck, so such a step gets no view at all. The
// task card needs no choice, and its default "Continue" is enough to get past it.
test('a card with nothing to choose has no view, and a task without anything can still be left', async () => {
  expect([BROKEN_CARDS.noLanguages, BROKEN_CARDS.noReminders].map(viewOf)).toEqual([undefined, undefined]);
  await show(BROKEN_CARDS.brokenTask);
  await tap('Continue');
  await movedOn();
});
