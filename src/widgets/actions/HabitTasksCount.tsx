import { noop } from 'es-toolkit';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import { AskedAt, nextMoment } from '@/core/answers';
import { whenCustomerLeaves } from '@/session/customer';

/** How far the customer is with the habit tasks of the day. */
export interface IHabitTasksCount {
  completedCount: number;
  pendingTask: number;
  progressValue: number;
}

interface IHabitTasksCountContext {
  state: IHabitTasksCount;
  /** The moment of the count. */
  since: number;
  actions: { setHabitTasksCount: (counts: IHabitTasksCount) => void; resetHabitTasksCount: () => void };
}

const NO_TASKS: IHabitTasksCount = { completedCount: 0, pendingTask: 0, progressValue: 0 };

const HabitTasksCount = createContext<IHabitTasksCountContext>({
  state: NO_TASKS,
  since: 0,
  actions: { setHabitTasksCount: noop, resetHabitTasksCount: noop },
});

export function HabitTasksCountProvider({ children }: { children?: ReactNode }) {
  const [{ state, since }, setCounted] = useState({ state: NO_TASKS, since: 0 });
  const [actions] = useState(() => {
    const setHabitTasksCount = (counts: IHabitTasksCount) => setCounted({ state: counts, since: nextMoment() });
    return { setHabitTasksCount, resetHabitTasksCount: () => setHabitTasksCount(NO_TASKS) };
  });
  useEffect(() => whenCustomerLeaves(actions.resetHabitTasksCount), [actions]);
  return <HabitTasksCount value={{ state, since, actions }}>{children}</HabitTasksCount>;
}

/** A page that was asked for after the last count has that in its own widgets, and knows of tasks finished elsewhere. */
export function useHabitTasksCount(): Pick<IHabitTasksCountContext, 'state' | 'actions'> {
  const { state, since, actions } = use(HabitTasksCount);
  return { state: since < use(AskedAt) ? NO_TASKS : state, actions };
}
