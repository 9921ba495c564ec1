import { reminders } from '@/platform/notifications';

import {
  cancelAllTriggerNotifications,
  cancelTriggerNotification,
  checkPermission,
  displayNotificationPayload,
  forgetReminders,
  userConfigData,
} from './habitNotifications';

jest.mock('@/platform/notifications', () => jest.requireActual('@/platform/notifications/reminders.web'));
jest.mock('@/core/errors/logError');

const entry = (notificationId: string, fields = {}) => ({
  notificationId,
  active: true,
  title: 'Old',
  timeStamp: Date.now() + 60_000,
  ...fields,
});
const scheduled = () => reminders.standIn!.scheduled().map(({ id, title }) => `${id} ${title}`);

beforeEach(forgetReminders);
afterEach(() => jest.restoreAllMocks());

test('a synchronisation leaves exactly the active reminders that lie ahead, whatever fails on the way', async () => {
  for (const id of ['kept', 'off', 'unnamed']) await displayNotificationPayload(entry(id));
  await userConfigData({});
  await cancelAllTriggerNotifications([]);
  expect(scheduled()).toHaveLength(3);

  jest.spyOn(reminders, 'schedule').mockRejectedValueOnce(new Error('Too many'));
  await userConfigData({
    today: { 1: entry('failing'), 2: entry('past', { timeStamp: 1 }), 3: entry('off', { active: false }), 4: null },
    tomorrow: { 1: entry('kept', { title: 'New' }) },
  });
  expect(scheduled()).toEqual(['kept New']);
});

test.each([
  ['it is switched off', () => cancelTriggerNotification('slow')],
  ['the customer leaves', forgetReminders],
])('a reminder that is slow to be scheduled doesn’t stay when %s meanwhile', async (_, end) => {
  const [asked, answer] = [Promise.withResolvers<void>(), Promise.withResolvers<'authorized'>()];
  jest.spyOn(reminders, 'askPermission').mockImplementationOnce(() => {
    asked.resolve();
    return answer.promise;
  });
  void displayNotificationPayload(entry('slow'));
  await asked.promise;
  void end();
  answer.resolve('authorized');
  await displayNotificationPayload(entry('next'));
  expect(scheduled()).toEqual(['next Old']);
});

test('the rest of a synchronisation is dropped when its customer leaves', async () => {
  const schedule = jest.spyOn(reminders, 'schedule');
  await Promise.all([userConfigData({ today: { 1: entry('hers') } }), forgetReminders()]);
  expect(schedule).not.toHaveBeenCalled();
});

test.each([
  ['authorized', true],
  ['undetermined', true],
  ['provisional', false],
  ['denied', false],
] as const)('the permission %s counts as %s', async (status, isGranted) => {
  jest.spyOn(reminders, 'askPermission').mockResolvedValue(status);
  expect(await checkPermission()).toBe(isGranted);
});
