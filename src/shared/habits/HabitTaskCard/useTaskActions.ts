import { isEqual } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { flag, number, orElse, record, text } from '@/core/shape';
import { EState } from '@/shared/habits/HabitTask';
import { type ICtaAnswer, useActionsHook } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import type { IHabitTaskCardProps } from './types';

const tally = orElse(number, 0);
export const taskAnswer = record({
  enableRewards: flag,
  rewardText: text,
  tasksProgress: record({ completedCount: tally, pendingTask: tally, progressValue: tally }),
  refreshPage: flag,
});

/** Runs a task's button and its link, and tells list and page when the task is finished. */
export function useTaskActions({ actions, dynamicState, snapToNext, ...task }: IHabitTaskCardProps) {
  const { id, index, type, status, timer, firstAction, secondAction, link } = task;
  const latestStatus = useRef(status);
  useEffect(() => void (latestStatus.current = status), [status]);
  // Of two calls, one that the back end has taken isn't sent again that day when the other fails. The page doesn't know.
  const [taken, setTaken] = useState<{ cta?: CtaAction; day: string }>();
  const firstOfToday = () => ({ cta: firstAction, day: new Date().toDateString() });

  function finish(answer: ICtaAnswer, following?: CtaAction): void {
    const { enableRewards, rewardText, tasksProgress, refreshPage } = taskAnswer(answer) ?? {};
    setTaken(undefined);
    actions.handleUpdateTasksList?.({ id, status: EState.COMPLETED, enableRewards, rewardText });
    if (tasksProgress) actions.setHabitTasksCount?.(tasksProgress);
    snapToNext?.();
    // A reload would take the list's sheet away.
    if (refreshPage && following?.action !== 'OPEN_MODAL') actions.refreshPages?.();
    else actions.incrementTaskCount?.();
  }

  const { onTaskCompleted, setModalData, setIsDisplayed, refreshPages } = actions;
  const host = { onTaskCompleted, setModalData, setIsDisplayed, refreshPages };
  const button = useActionsHook({
    state: { isCartUpdating: false, ...dynamicState, index, type, timer },
    actions: {
      ...host,
      isDone: () => latestStatus.current === EState.COMPLETED,
      handleOnSuccess: () => setTaken(firstOfToday()),
      handleOnLastSuccess: finish,
    },
  });
  const aside = useActionsHook({ state: { index, firstAction: link }, actions: host });

  return {
    ...button.state,
    onButtonPress: () =>
      button.actions.handleOnClickActions({
        firstAction: isEqual(taken, firstOfToday()) ? null : firstAction,
        secondAction,
      }),
    onFinishCountDown: () => button.actions.onFinishCountDown(),
    onLinkPress: aside.actions.handleOnClick,
  };
}
