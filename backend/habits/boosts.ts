import { TASK_IDS } from './routines.ts';

/** What each brings, in points of the wallet. The bonus is collected by a button, once another one is claimed. */
export const BOOST_POINTS = { routine: 15, streak: 10, bonus: 5 } as const;

export type BoostId = keyof typeof BOOST_POINTS;

export interface Boost {
  /** Also the identifier of its widget, which asks again when the task is done. */
  id: BoostId;
  /** Of the task that enables its swipe. */
  taskId?: number;
  isClaimed: boolean;
}

/** What boosts go by, of a customer's day. */
interface BoostedDay {
  tasks: readonly { id: number; status: string }[];
  boosts: readonly Boost[];
}

export const newBoosts = (): Boost[] => [
  { id: 'routine', taskId: TASK_IDS.video, isClaimed: false },
  { id: 'streak', isClaimed: false },
  { id: 'bonus', isClaimed: false },
];

export const boostOf = (day: BoostedDay, id: string): Boost | undefined => day.boosts.find((boost) => boost.id === id);

export function canClaim(day: BoostedDay, id: string): boolean {
  const boost = boostOf(day, id);
  if (!boost || boost.isClaimed) return false;
  if (id === 'bonus') return day.boosts.some(({ isClaimed }) => isClaimed);
  return day.tasks.every((task) => task.id !== boost.taskId || task.status === 'COMPLETED');
}
