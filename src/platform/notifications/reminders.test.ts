/*
 * Runs the native reminders with the picture's download, the scheduling, the list of waiting
 * notifications and the button categories mocked, and reads from those mocks what the phone would
 * have been asked. The first test follows a reminder with and without its picture; the second
 * hands a scheduled one back through `restoreButtons`.
 */
import { getAllScheduledNotificationsAsync } from 'expo-notifications/build/getAllScheduledNotificationsAsync';
import { scheduleNotificationAsync } from 'expo-notifications/build/scheduleNotificationAsync';
import { setNotificationCategoryAsync } from 'expo-notifications/build/setNotificationCategoryAsync';

import { type IReminder, reminders } from '.';
import { keepPicture } from './reminderPicture';

jest.mock('./reminderPicture', () => ({ keepPicture: jest.fn() }));
jest.mock('expo-notifications/build/scheduleNotificationAsync', () => ({ scheduleNotificationAsync: jest.fn() }));

jest.mock('expo-notifications/build/getAllScheduledNotificationsAsync', () => ({
  getAllScheduledNotificationsAsync: jest.fn(),
}));
jest.mock('expo-notifications/build/setNotificationCategoryAsync', () => ({ setNotificationCategoryAsync: jest.fn() }));

const REMINDER: IReminder = {
  id: 'water',
  title: 'Drink',
  body: 'One glass',
  at: 5000,
  icon: 'https://example.com/glass.png',
  buttons: [],
  channel: { id: 'habits', name: 'Habits', sound: 'default', vibrationPattern: [] },
  data: {},
};

test.each([
  ['with its picture', async () => 'file:///glass.png', 'file:///glass.png'],
  ['without one that can’t be had', () => Promise.reject(new Error('offline')), undefined],
])('a reminder is scheduled once, %s', async (_, download, image) => {
  const schedule = jest.mocked(scheduleNotificationAsync).mockClear();
  jest.mocked(keepPicture).mockImplementation(download);
  await reminders.schedule(REMINDER);
  // One inner list means one call: the attempt without a picture must not follow when the one with
  // it has succeeded.
  expect(schedule.mock.calls).toMatchObject([[{ identifier: 'water', trigger: { type: 'date', date: REMINDER.at } }]]);
  expect(schedule.mock.lastCall![0].content.image).toBe(image);
});

test('an iPhone that has forgotten the buttons of a waiting reminder has them again after the next start', async () => {
  const schedule = jest.mocked(scheduleNotificationAsync).mockClear();
  const buttons = [{ id: 'close', title: 'CLOSE', opensApp: false }];
  await reminders.schedule({ ...REMINDER, buttons });
  // Typed as the phone's whole list, though it holds a single request; wrapping and flattening it
  // below makes a list of one.
  const waiting = schedule.mock.lastCall![0] as unknown as Awaited<
    ReturnType<typeof getAllScheduledNotificationsAsync>
  >;
  jest.mocked(getAllScheduledNotificationsAsync).mockResolvedValue([waiting].flat());

  const register = jest.mocked(setNotificationCategoryAsync);
  // The reminder of the test above has no buttons and registers nothing, so the first call is this
  // test's own: category "reminder_close_CLOSE" with its one button.
  const [known] = register.mock.calls;
  register.mockClear();
  await reminders.restoreButtons();
  expect(register.mock.calls).toEqual([known]);
});
