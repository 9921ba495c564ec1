import type { Sent } from '@/core/shape';
import type { habitTask } from '@/shared/habits/HabitTask/shape';
import type { trackerModal } from '@/shared/habits/TrackerModal/shape';

import type { Brand } from '../data/brands.ts';
import type { Day, Reminder, Task } from './days.ts';
import type { TaskKind } from './routines.ts';
import { OPTIONS, refillOf, REWARD } from './routines.ts';

export interface Visit {
  brand: Brand;
  /** Where the back end is reached. */
  origin: string;
}

type TaskRecord = Sent<typeof habitTask>;

const ICONS: Readonly<Record<TaskKind, string>> = {
  option: 'leaf',
  plain: 'calendar',
  countDown: 'late',
  video: 'video',
  cart: 'basket',
  upload: 'eye',
  questionnaire: 'test',
  missed: 'drop',
  reward: 'gift',
};

const iconAt = (origin: string, name: string) => `${origin}/images/icons/${name}.svg`;

export const post = (endpointUrl: string, endpointBody: object, eventName: string) => ({
  action: 'ENDPOINT',
  actionData: { endpointType: 'POST', endpointUrl, endpointBody },
  analyticsData: { eventName, eventData: {} },
});

const sheet = (actionData: Sent<typeof trackerModal>) => ({ action: 'OPEN_MODAL', actionData });

function controlsOf({ id: taskId, kind, readyAt = 0 }: Task, { brand, origin }: Visit): TaskRecord {
  const finish = post('growth/task', { taskId }, 'Habit Task Completed');
  switch (kind) {
    case 'option':
      return {
        button: { text: 'How was it?' },
        firstAction: sheet({ options: { list: OPTIONS }, button: { text: 'Save' } }),
        secondAction: finish,
      };
    case 'plain':
      return { button: { text: 'I took them' }, firstAction: finish };
    case 'missed':
      return { button: { text: 'Missed' }, firstAction: finish };
    case 'countDown':
      return { button: { text: 'Time it' }, timer: Math.max(readyAt - Date.now(), 0), firstAction: finish };
    case 'video':
      return {
        button: { text: 'I did it' },
        link: {
          text: 'Watch how',
          ...sheet({ videoUrl: `${origin}/videos/hair-serum.mp4`, config: { videoContainerStyles: { height: 240 } } }),
        },
        firstAction: finish,
      };
    case 'cart':
      return {
        button: { text: 'Add to cart', icon: iconAt(origin, 'basket-line') },
        // Not every habit page has a cart in its top bar that would show it.
        firstAction: {
          action: 'ADD_TO_CART',
          actionData: { product: { sku: refillOf(brand).sku }, shouldNavigateToScreen: true },
        },
      };
    case 'upload': {
      const params = { category: 'hair', endpoint: `${origin}/portal/growth/task`, payload: { taskId } };
      return {
        type: 'UPLOAD',
        button: { text: 'Send photos' },
        firstAction: { action: 'APP_NAV', actionData: { path: 'UploadImages', ...params } },
      };
    }
    case 'questionnaire':
      return {
        button: { text: 'Answer' },
        firstAction: { action: 'APP_NAV', actionData: { path: 'AssessmentQuestions', type: 'weekly', taskId } },
      };
    case 'reward':
      return {
        type: 'REWARD',
        button: { text: 'Collect' },
        success: { text: 'Collected', icon: iconAt(origin, 'arrived') },
        firstAction: post('growth/reward', { taskId }, 'Habit Reward Collected'),
        secondAction: sheet({
          image: iconAt(origin, 'gift'),
          rewardAnimation: `${origin}/lottie-files/gift.json`,
          title: 'Well done!',
          htmlText: `<b>${REWARD} points</b> are in your wallet.`,
          icon: iconAt(origin, 'close'),
          cta: { label: 'Great' },
          soundToPlay: brand === 'YL' ? 'yulani' : 'reward',
        }),
      };
  }
}

function reminderOf({ id, kind }: Task, { isActive, at }: Reminder, origin: string): TaskRecord {
  const save = (body: object = {}) => post('growth/reminder', body, 'Habit Reminder Saved');
  const time = at.toLocaleTimeString('en-US', { hour: 'numeric', minute: '2-digit', timeZone: 'Asia/Kolkata' });
  const toggleSwitchState = { enable: isActive };
  if (kind !== 'countDown') {
    return { reminder: { reminderText: `Remind me at ${time}` }, toggleSwitch: save(), toggleSwitchState };
  }
  const askForTime = sheet({
    id,
    modalHeading: { title: 'Set a reminder', icon: iconAt(origin, 'close'), showHorizontalLine: true },
    picker: { subText: 'Every day', title: 'When shall we remind you?', timePicker: { mode: 'time' } },
    // Whoever gets to this sheet has allowed them.
    enableSettings: [
      { reminder: { reminderText: 'Allow notifications' }, toggleSwitch: { id: 'notifications', isEnable: true } },
    ],
    button: { text: 'Set reminder' },
  });
  return {
    reminder: {
      reminderText: 'Remind me',
      endText: { title: isActive ? time : '' },
      firstAction: askForTime,
      secondAction: save(),
    },
    toggleSwitch: { ...save(), firstAction: askForTime, secondAction: save({ fromToggle: true }) },
    toggleSwitchState,
  };
}

export interface TaskChoice {
  /** In this order. Without it, all. */
  kinds?: readonly TaskKind[];
  /** The cards of a stack have no room for them. */
  withReminders?: boolean;
}

/** The `taskListData` of a list or a stack. */
export function taskRecords(day: Day, visit: Visit, { kinds, withReminders = true }: TaskChoice = {}): TaskRecord[] {
  const tasks = kinds?.flatMap((wanted) => day.tasks.filter(({ kind }) => kind === wanted)) ?? day.tasks;
  return tasks.map((task) => {
    const reminder = withReminders && day.reminders.get(task.id);
    return {
      id: task.id,
      status: task.status,
      title: { text: task.title },
      description: { text: task.description },
      image: iconAt(visit.origin, ICONS[task.kind]),
      success: { text: 'Done', icon: iconAt(visit.origin, 'arrived') },
      ...controlsOf(task, visit),
      ...(reminder && reminderOf(task, reminder, visit.origin)),
    };
  });
}
