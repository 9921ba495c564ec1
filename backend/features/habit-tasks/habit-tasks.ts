import { isPlainObject } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { taskAnswer } from '@/shared/habits/HabitTaskCard/useTaskActions';
import type { reminderAnswer } from '@/shared/habits/HabitTaskCard/useTaskReminder';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import type { Day, Task } from '../../habits/days.ts';
import { countedTasks, daysOf, finishTask, progressOf, taskOf } from '../../habits/days.ts';
import { reminderConfig, reminderEntries } from '../../habits/reminders.ts';
import { OPTIONS, REWARD, TASK_IDS } from '../../habits/routines.ts';
import { newWallets } from '../../payments/wallets.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

const COUNT_DOWN = 60_000;
const UNKNOWN = 'This task is not on your list today.';

function finishedAnswer(day: Day, { id, kind }: Task) {
  const reward = taskOf(day, TASK_IDS.reward);
  const enableRewards = reward?.status === 'INCOMPLETE';
  return {
    tasksProgress: progressOf(day),
    enableRewards,
    rewardText: enableRewards ? reward.title : '',
    ...(kind === 'countDown' && { timerData: { timer: 0, isComplete: true } }),
    updateWidgets: day.boosts.filter(({ taskId }) => taskId === id).map((boost) => boost.id),
  } satisfies Sent<typeof taskAnswer> & { timerData?: object; updateWidgets: readonly string[] };
}

/** What a customer does with the day's tasks. */
export const habitTasks: Feature = (site) => {
  const { api, shared } = site;
  const customers = shared(newCustomers);
  const dayOf = daysOf(site);

  api.post('/growth/task', customers.only, record, (c) => {
    const { taskId, selectedOption, images, fromBoost } = c.req.valid('json');
    const day = dayOf(c.get('customer'));
    const task = taskOf(day, taskId);
    if (!task || !countedTasks(day).includes(task)) return refuse(c, 404, UNKNOWN);
    if (task.status === 'COMPLETED') return refuse(c, 409, 'You have done this task already.');
    const option = OPTIONS.find(({ id }) => id === selectedOption);
    if (task.kind === 'option' && !option) return refuse(c, 400, 'Please choose how it was.');
    const hasPhotos = Array.isArray(images) && images.length > 0;
    if (task.kind === 'upload' && !hasPhotos) return refuse(c, 400, 'Please add a photo.');
    if (task.kind === 'countDown') {
      const timer = (task.readyAt ??= Date.now() + COUNT_DOWN) - Date.now();
      if (timer > 0) return ok(c, { timerData: { timer, isComplete: false } }, 'Tap again when the time is up.');
    }
    finishTask(day, task, option?.label);
    // The page's own list doesn't hear of what a boost's button has finished.
    return ok(c, { ...finishedAnswer(day, task), refreshPage: fromBoost === true }, 'Task done. Keep it up!');
  });

  api.post('/growth/reward', customers.only, record, (c) => {
    const customer = c.get('customer');
    const day = dayOf(customer);
    const task = taskOf(day, c.req.valid('json').taskId);
    if (task?.kind !== 'reward') return refuse(c, 404, UNKNOWN);
    if (task.status === 'COMPLETED') return refuse(c, 409, 'You have collected this reward already.');
    if (task.status === 'INACTIVE') return refuse(c, 403, 'Finish two tasks first.');
    task.title = `You earned ${REWARD} points`;
    finishTask(day, task);
    shared(newWallets).change(customer, REWARD);
    const data = { reward: REWARD, isFetchWalletPoints: true, rewardsCollected: true };
    return ok(c, data, 'Reward collected');
  });

  api.post('/growth/reminder', customers.only, record, (c) => {
    const { habit } = c.req.valid('json');
    const { taskId, active, time } = isPlainObject(habit) && isPlainObject(habit.reminder) ? habit.reminder : {};
    const day = dayOf(c.get('customer'));
    const task = taskOf(day, taskId);
    const reminder = task && day.reminders.get(task.id);
    if (!reminder) return refuse(c, 404, UNKNOWN);
    const at = time === undefined ? reminder.at : new Date(textOf(time));
    if (typeof active !== 'boolean' || Number.isNaN(at.getTime())) return refuse(c, 400, 'Please choose a time.');
    Object.assign(reminder, { isActive: active, at });
    const reminders = reminderEntries(task, reminder);
    const message = active ? 'Reminder is on' : 'Reminder is off';
    return ok(c, { reminders } satisfies Sent<typeof reminderAnswer>, message);
  });

  api.get('/growth/config', customers.only, (c) => ok(c, reminderConfig(dayOf(c.get('customer')))));
};
