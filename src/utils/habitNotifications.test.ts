import type { NotificationResponse } from 'expo-notifications/build/Notifications.types';
import * as notifications from 'expo-notifications/build/NotificationsEmitter';

import { checkNotificationClicked } from './habitNotifications';

jest.mock('expo-notifications/build/NotificationsEmitter', () => ({
  DEFAULT_ACTION_IDENTIFIER: 'the notification itself',
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
}));
const { DEFAULT_ACTION_IDENTIFIER: ITSELF } = notifications;
const opened = jest.mocked(notifications.getLastNotificationResponse);
const subscribe = jest.mocked(notifications.addNotificationResponseReceivedListener);

let date = 0;
const pressOn = (actionIdentifier: string, trigger: object | null = { type: 'date' }) =>
  ({
    actionIdentifier,
    notification: { date: ++date, request: { identifier: 'water', content: { title: 'Drink' }, trigger } },
  }) as NotificationResponse;

const onEventSwitch = jest.fn();
const habits = ['APP_AUTH_NAV', { path: 'HabitHome' }];
const start = () => checkNotificationClicked(onEventSwitch);

beforeEach(() => onEventSwitch.mockClear());

test('the reminder that opened the app leads to the habits, once', () => {
  const press = pressOn(ITSELF);
  opened.mockReturnValue(press);
  start();
  // The phone may tell of it a second time, and a home page that opens anew asks again.
  subscribe.mock.lastCall![0](press);
  start();
  expect(onEventSwitch.mock.calls).toEqual([habits]);
});

test.each([
  ['on it', pressOn(ITSELF), [habits]],
  ['on its button to open', pressOn('default'), [habits]],
  ['on its button to close', pressOn('close'), []],
  ['on a message of ours', pressOn(ITSELF, { type: 'push' }), []],
])('while the app runs, a press %s', (_, press, actions) => {
  opened.mockReturnValue(null);
  start();
  subscribe.mock.lastCall![0](press);
  expect(onEventSwitch.mock.calls).toEqual(actions);
});
