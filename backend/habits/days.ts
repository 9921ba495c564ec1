import type { Brand } from '../data/brands.ts';
import type { Person } from '../data/people.ts';
import { MEERA, TARA } from '../data/people.ts';
import { ordersOf } from '../orders.ts';
import type { Site } from '../site.ts';
import { type Boost, newBoosts } from './boosts.ts';
import type { TaskKind } from './routines.ts';
import { OPEN_REWARD_TITLE, TASK_IDS, TASKS_FOR_REWARD, wordingsOf } from './routines.ts';

export interface Task {
  id: number;
  kind: TaskKind;
  title: string;
  description: string;
  status: 'INACTIVE' | 'INCOMPLETE' | 'MISSED' | 'COMPLETED';
  /** When the count-down that the customer has started is over. */
  readyAt?: number;
}

export interface Reminder {
  isActive: boolean;
  /** Any moment at its time of day. */
  at: Date;
}

/** Something that the customer has done. */
export interface Log {
  at: Date;
  title: string;
  taskId?: number;
  /** What they chose or said. */
  note?: string;
}

/** Tasks and boosts begin anew each morning; reminders and logs go on. */
export interface Day {
  date: string;
  /** None before a first order. */
  tasks: Task[];
  boosts: Boost[];
  /** By the id of their task. */
  reminders: Map<number, Reminder>;
  /** The latest first. */
  logs: Log[];
}

const FIRST_STATUS: Partial<Record<TaskKind, Task['status']>> = { missed: 'MISSED', reward: 'INACTIVE' };
/** An offer, a reward and what is over can't be worked on. */
const UNCOUNTED: readonly TaskKind[] = ['cart', 'missed', 'reward'];

function newTasks(brand: Brand): Task[] {
  const wordings = wordingsOf(brand);
  return (Object.keys(TASK_IDS) as TaskKind[]).map((kind) => {
    const [title, description] = wordings[kind];
    return { id: TASK_IDS[kind], kind, title, description, status: FIRST_STATUS[kind] ?? 'INCOMPLETE' };
  });
}

const inIndiaAt = (time: string) => new Date(`2025-01-01T${time}+05:30`);

const newReminders = () =>
  new Map<number, Reminder>([
    [TASK_IDS.option, { isActive: false, at: inIndiaAt('09:00') }],
    [TASK_IDS.countDown, { isActive: false, at: inIndiaAt('21:00') }],
  ]);

const newDays = () => new Map<string, Day>();

/** The customers' days, the same for every feature that asks. */
export function daysOf(site: Site) {
  const days = site.shared(newDays);
  const hasPast = (customer: Person) => [MEERA.id, TARA.id].includes(customer.id);
  const hasProgramme = (customer: Person) => hasPast(customer) || ordersOf(site).ownedBy(customer).length > 0;

  return function dayOf(customer: Person): Day {
    const date = new Date().toDateString();
    const day = days.get(customer.id) ?? { date, tasks: [], boosts: [], reminders: newReminders(), logs: [] };
    days.set(customer.id, day);
    if (day.date !== date) Object.assign(day, { date, tasks: [], boosts: [] });
    if (day.tasks.length === 0 && hasProgramme(customer)) {
      // Whoever begins today has missed nothing.
      day.tasks = newTasks(site.brand).filter(({ kind }) => kind !== 'missed' || hasPast(customer));
      day.boosts = newBoosts();
    }
    return day;
  };
}

export const taskOf = (day: Day, id: unknown): Task | undefined => day.tasks.find((it) => it.id === Number(id));

/** Those that make up the day's progress. */
export const countedTasks = (day: Day): Task[] => day.tasks.filter(({ kind }) => !UNCOUNTED.includes(kind));

/** As the app reads it; `progressValue` is a percentage. */
export function progressOf(day: Day) {
  const tasks = countedTasks(day);
  const completedCount = tasks.filter(({ status }) => status === 'COMPLETED').length;
  const progressValue = tasks.length > 0 ? Math.round((100 * completedCount) / tasks.length) : 0;
  return { completedCount, pendingTask: tasks.length - completedCount, progressValue };
}

/** Marks and logs it, and opens the reward when enough is done. */
export function finishTask(day: Day, task: Task, note?: string): void {
  task.status = 'COMPLETED';
  day.logs.unshift({ at: new Date(), title: task.title, taskId: task.id, note });
  const reward = taskOf(day, TASK_IDS.reward);
  if (reward?.status === 'INACTIVE' && progressOf(day).completedCount >= TASKS_FOR_REWARD) {
    Object.assign(reward, { status: 'INCOMPLETE', title: OPEN_REWARD_TITLE });
  }
}
