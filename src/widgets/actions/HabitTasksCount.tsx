import { noop } from 'es-toolkit';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';

/** How far the customer is with the habit tasks of the day. */
export interface IHabitTasksCount {
  completedCount: number;
  pendingTask: number;
  progressValue: number;
}

interface IHabitTasksCountContext {
  state: IHabitTasksCount;
  actions: { setHabitTasksCount: (counts: IHabitTasksCount) => void; resetHabitTasksCount: () => void };
}

const NO_TASKS: IHabitTasksCount = { completedCount: 0, pendingTask: 0, progressValue: 0 };

export const HabitTasksCount = createContext<IHabitTasksCountContext>({
  state: NO_TASKS,
  actions: { setHabitTasksCount: noop, resetHabitTasksCount: noop },
});

export function HabitTasksCountProvider({ children }: { children?: ReactNode }) {
  const [state, setHabitTasksCount] = useState(NO_TASKS);
  const [actions] = useState(() => ({
    setHabitTasksCount,
    resetHabitTasksCount: () => setHabitTasksCount(NO_TASKS),
  }));
  useEffect(() => whenCustomerLeaves(actions.resetHabitTasksCount), [actions]);
  return <HabitTasksCount value={{ state, actions }}>{children}</HabitTasksCount>;
}

export const useHabitTasksCount = (): IHabitTasksCountContext => use(HabitTasksCount);
