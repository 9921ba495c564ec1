import { scheduleNotificationAsync } from 'expo-notifications/build/scheduleNotificationAsync';

import { type IReminder, reminders } from '.';
import { keepPicture } from './reminderPicture';

jest.mock('./reminderPicture', () => ({ keepPicture: jest.fn() }));
jest.mock('expo-notifications/build/scheduleNotificationAsync', () => ({ scheduleNotificationAsync: jest.fn() }));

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
  expect(schedule.mock.calls.map(([{ identifier, content }]) => [identifier, content.image])).toEqual([
    ['water', image],
  ]);
});
