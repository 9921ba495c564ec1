import { SCREENS } from '@/core/navigation/screenNames';
import { whenReminderIsPressed } from '@/platform/notifications';

import { triggerAllAnalyticsEvents } from './analytics';

type Dispatch = (action: string, actionData: Readonly<Record<string, unknown>>) => unknown;

/** A press on the reminder of a habit, also on one that opens the app, leads to the habits. The answer ends that. */
export const checkNotificationClicked = (onEventSwitch: Dispatch): (() => void) =>
  whenReminderIsPressed(({ title, button }) => {
    if (button === 'close') return;
    triggerAllAnalyticsEvents('Habit Tracker Notification Clicked', { title });
    void onEventSwitch('APP_AUTH_NAV', { path: SCREENS.HABIT_HOME });
  });
