import { use, useEffect, useEffectEvent, useRef } from 'react';

import { AskedAt, useUntilNextAnswer } from '@/core/answers';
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
  const [isSpent, setIsSpent] = useUntilNextAnswer(false);
  const isUnanswered = useRef(false);
  function spend(): void {
    isUnanswered.current = false;
    setIsSpent(true);
  }
  const { state, actions: engine } = useActionsHook({
    state: { index, firstAction, secondAction },
    actions: {
      onTaskCompleted,
      setModalData,
      setIsDisplayed,
      handleOnSuccess({ rewardsCollected }) {
        if (rewardsCollected === true) spend();
      },
      handleOnLastSuccess: spend,
      handleOnSetTimerAgain: spend,
    },
  });

  const enable = useEffectEvent((isEnabled: boolean) => setRewardButtonEnabled?.(isEnabled));
  const isEnable = (button?.isEnable ?? false) && !isSpent;
  const askedAt = use(AskedAt);
  useEffect(() => {
    if (!isUnanswered.current) enable(isEnable);
  }, [isEnable, askedAt]);

  const { isLoading } = state;
  useEffect(() => {
    if (isLoading) enable(false);
    else if (isUnanswered.current) {
      isUnanswered.current = false;
      enable(true);
    }
  }, [isLoading]);

  function collect(): void {
    isUnanswered.current = true;
    engine.handleOnClick();
  }

  return { isLoading, collect };
}
