import { difference } from 'es-toolkit';

import { logError } from '@/core/errors/logError';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { address, filledText, flag, list, needed, number, record, type Shaped, table, text } from '@/core/shape';
import { openSettings } from '@/platform/app';
import { type IReminder, reminders } from '@/platform/notifications';

import { triggerAllAnalyticsEvents } from './analytics';

const reminderButton = record({
  title: needed(filledText),
  pressAction: needed(record({ id: needed(filledText) })),
});

export const habitReminderEntry = record({
  notificationId: needed(filledText),
  active: flag,
  title: text,
  subTitle: text,
  icon: address,
  /** When to show it, in milliseconds since the epoch. */
  timeStamp: number,
  actions: list(reminderButton),
  sound: filledText,
  mainComponent: filledText,
});
export type HabitReminderEntry = Shaped<typeof habitReminderEntry>;

/** By date, and then by task. */
const habitUserConfig = table(table(habitReminderEntry));
export type HabitUserConfig = Shaped<typeof habitUserConfig>;

const CLOSE = 'close';
const DEFAULT_BUTTONS = [
  { title: 'OPEN ✅', pressAction: { id: 'default' } },
  { title: 'CLOSE ❌', pressAction: { id: CLOSE } },
];

function reminderOf(entry: HabitReminderEntry): IReminder {
  const { title = '', subTitle = '', timeStamp = 0, actions = DEFAULT_BUTTONS, sound = 'default' } = entry;
  return {
    id: entry.notificationId,
    title,
    body: subTitle,
    at: timeStamp,
    icon: entry.icon,
    buttons: actions.map(({ pressAction: { id }, ...button }) => ({ ...button, id, opensApp: id !== CLOSE })),
    channel: { id: 'HabitChannelId', name: 'Habit Channel', sound, vibrationPattern: [300, 500] },
    data: { mainComponent: entry.mainComponent ?? SCREENS.HABIT_HOME },
  };
}

let lastChange = Promise.resolve();
let timesForgotten = 0;

/**
 * The schedule changes in the order of asking: a reminder that waits for its picture would otherwise land after its
 * cancellation. A change that fails stops no other, and none is made for a customer who has left.
 */
function inTurn(change: () => Promise<unknown>): Promise<void> {
  const askedAt = timesForgotten;
  lastChange = lastChange
    .then(async () => {
      if (askedAt === timesForgotten) await change();
    })
    .catch((error: unknown) => logError(error, { context: 'habitNotifications' }));
  return lastChange;
}

/** Asks the customer, if the phone still does. Notifications that arrive unseen and unheard remind nobody. */
export async function checkPermission(): Promise<boolean> {
  try {
    return !['denied', 'provisional'].includes(await reminders.askPermission());
  } catch (error) {
    logError(error, { context: 'checkPermission' });
    return false;
  }
}

export const displayNotificationinSpecifiedTime = (entry: HabitReminderEntry): Promise<void> =>
  inTurn(async () => {
    // The customer may allow it in the settings before the time has come.
    await checkPermission();
    const reminder = reminderOf(entry);
    if (reminder.at > Date.now()) await reminders.schedule(reminder);
  });

export async function cancelTriggerNotification(id = ''): Promise<void> {
  if (id) await inTurn(() => reminders.cancel(id));
}

export async function cancelAllTriggerNotifications(ids: readonly string[] = []): Promise<void> {
  await Promise.all(ids.map((id) => cancelTriggerNotification(id)));
}

/** Schedules a reminder in place of the one with its id. */
export function displayNotificationPayload(entry: HabitReminderEntry): Promise<void> {
  void inTurn(async () => {
    if ((await reminders.scheduledIds()).includes(entry.notificationId)) await reminders.cancel(entry.notificationId);
  });
  return displayNotificationinSpecifiedTime(entry);
}

/** Afterwards exactly the active reminders of the back end's configuration are scheduled. An empty one says nothing. */
export async function userConfigData(config: unknown): Promise<void> {
  const dates = Object.values(habitUserConfig(config) ?? {});
  if (dates.length === 0) return;
  const wanted = dates.flatMap((tasks) => Object.values(tasks)).filter(({ active }) => active);
  const wantedIds = wanted.map(({ notificationId }) => notificationId);
  await Promise.all([
    inTurn(async () => Promise.all(difference(await reminders.scheduledIds(), wantedIds).map(reminders.cancel))),
    ...wanted.map(displayNotificationPayload),
  ]);
}

/** For a customer who leaves. It doesn't wait for a reminder that is being scheduled, but sweeps up after it. */
export async function forgetReminders(): Promise<void> {
  timesForgotten += 1;
  void inTurn(reminders.cancelAll);
  await reminders.cancelAll();
}

/** `permission` is the last answer: who has allowed notifications has nothing to change there. */
export async function navigateToAppSetting(permission: boolean): Promise<void> {
  if (!permission) await openSettings().catch(logError);
}

type Dispatch = (action: string, actionData: Readonly<Record<string, unknown>>) => unknown;

/** A press on the reminder of a habit, also on one that opens the app, leads to the habits. The answer ends that. */
export const checkNotificationClicked = (onEventSwitch: Dispatch): (() => void) =>
  reminders.whenPressed(({ title, button }) => {
    if (button === CLOSE) return;
    triggerAllAnalyticsEvents('Habit Tracker Notification Clicked', { title });
    void onEventSwitch('APP_AUTH_NAV', pathTo(SCREENS.HABIT_HOME));
  });

/** The press that opened the app is among those, and handled once. */
export const appOpenNotificationCheck = checkNotificationClicked;
