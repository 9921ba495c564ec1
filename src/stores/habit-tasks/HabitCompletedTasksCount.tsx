import { noop } from 'es-toolkit';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';

interface ICompletedTasks {
  completedCount: number;
}

const NONE: ICompletedTasks = { completedCount: 0 };

interface ICompletedTasksContext {
  state: ICompletedTasks;
  actions: { setHabitCompletedTasksCount: (state: ICompletedTasks) => void };
}

const HabitCompletedTasksCount = createContext<ICompletedTasksContext>({
  state: NONE,
  actions: { setHabitCompletedTasksCount: noop },
});

/** Counts the habit tasks that were completed since the home page last heard of them. */
export function HabitCompletedTasksCountProvider({ children }: { children?: ReactNode }) {
  const [state, setHabitCompletedTasksCount] = useState(NONE);
  useEffect(() => whenCustomerLeaves(() => setHabitCompletedTasksCount(NONE)), []);
  return (
    <HabitCompletedTasksCount value={{ state, actions: { setHabitCompletedTasksCount } }}>
      {children}
    </HabitCompletedTasksCount>
  );
}

export const useHabitCompletedTasksCount = (): ICompletedTasksContext => use(HabitCompletedTasksCount);
