import { useEffect, useEffectEvent, useRef } from 'react';

import { type ICtaPress, useActionsHook } from '@/widgets/actions';
import type { WidgetProps } from '@/widgets/runtime';

import type { rewardCollect } from './shape';

interface IActions {
  onRewardCollect: (press: ICtaPress) => unknown;
  setIsDisplayed: (isDisplayed: boolean) => void;
  setModalData: (data: unknown) => void;
  setRewardButtonEnabled: (isEnabled: boolean) => void;
}

export type IRewardCollectProps = WidgetProps<typeof rewardCollect, IActions, { isRewardButtonEnabled: boolean }>;

/** Runs the button, and keeps the page's one flag for such buttons in step: off from the press on, unless the call fails. */
export function useRewardCollect({ index, button, firstAction, secondAction, actions }: IRewardCollectProps) {
  const { onRewardCollect: onTaskCompleted, setModalData, setIsDisplayed, setRewardButtonEnabled } = actions;
  const isUnanswered = useRef(false);
  const settle = () => void (isUnanswered.current = false);
  const { state, actions: engine } = useActionsHook({
    state: { index, firstAction, secondAction },
    actions: {
      onTaskCompleted,
      setModalData,
      setIsDisplayed,
      handleOnSuccess({ rewardsCollected }) {
        if (rewardsCollected !== true) return;
        settle();
        setRewardButtonEnabled?.(false);
      },
      handleOnLastSuccess: settle,
      handleOnSetTimerAgain: settle,
    },
  });

  const enable = useEffectEvent((isEnabled: boolean) => setRewardButtonEnabled?.(isEnabled));
  const isEnable = button?.isEnable ?? false;
  useEffect(() => enable(isEnable), [isEnable]);

  const { isLoading } = state;
  useEffect(() => {
    if (isLoading) enable(false);
    else if (isUnanswered.current) enable(true);
  }, [isLoading]);

  function collect(): void {
    isUnanswered.current = true;
    engine.handleOnClick();
  }

  return { isLoading, collect };
}
