/*
 * Ties a reward button to the shared actions hook and to the page's enabled flag. A press goes
 * through engine.handleOnClick; once isLoading turns true the flag goes off, and when it turns
 * false offerAgain decides whether it comes back. While pressedFor is set, the effect that follows
 * isEnable leaves the flag alone.
 */
import { use, useEffect, useEffectEvent, useRef } from 'react';

import { AskedAt, useUntilNextAnswer } from '@/core/answers';
import { type ICtaPress, type IPageProgress, useActionsHook } from '@/widgets/actions';
import type { WidgetProps } from '@/widgets/runtime';

import type { rewardCollect } from './shape';

interface IActions {
  onRewardCollect: (press: ICtaPress) => unknown;
  setIsDisplayed: (isDisplayed: boolean) => void;
  setModalData: (data: unknown) => void;
  setRewardButtonEnabled: (isEnabled: boolean) => void;
}

interface IContext extends Pick<IPageProgress, 'isEndPointCalled'> {
  isRewardButtonEnabled: boolean;
}

export type IRewardCollectProps = WidgetProps<typeof rewardCollect, IActions, IContext>;

/** Runs the button, and keeps the page's one flag for such buttons in step: off from the press on, unless the call fails. */
export function useRewardCollect({ index, button, actions, dynamicState, ...reward }: IRewardCollectProps) {
  const { firstAction, secondAction } = reward;
  const { onRewardCollect: onTaskCompleted, setModalData, setIsDisplayed, setRewardButtonEnabled } = actions;
  const [isSpent, setIsSpent] = useUntilNextAnswer(false);
  const askedAt = use(AskedAt);
  /** Which answer of the page the call is for, until that is answered itself. */
  const pressedFor = useRef<number>(undefined);
  // Clearing pressedFor makes offerAgain return early, so the end of loading doesn't switch a
  // spent button on again.
  function spend(): void {
    pressedFor.current = undefined;
    setIsSpent(true);
  }
  const { state, actions: engine } = useActionsHook({
    state: { index, firstAction, secondAction, isEndPointCalled: dynamicState.isEndPointCalled },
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

  // An effect event reads the latest action without being a dependency, so a new function doesn't
  // run the effect again.
  const enable = useEffectEvent((isEnabled: boolean) => setRewardButtonEnabled?.(isEnabled));
  const isEnable = (button?.isEnable ?? false) && !isSpent;
  useEffect(() => {
    if (pressedFor.current === undefined) enable(isEnable);
  }, [isEnable, askedAt]);

  const offerAgain = useEffectEvent(() => {
    if (pressedFor.current === undefined) return;
    // A later answer of the page knows whether the call has worked.
    const isSamePage = pressedFor.current === askedAt;
    pressedFor.current = undefined;
    // Pressed at answer 5 and failed while 5 still shows: on again. If answer 6 came meanwhile,
    // its own isEnable decides.
    enable(!isSpent && (isSamePage || isEnable));
  });

  const closeMeanwhile = useEffectEvent(() => {
    pressedFor.current = askedAt;
    enable(false);
  });
  const { isLoading } = state;
  useEffect(() => {
    if (isLoading) closeMeanwhile();
    else offerAgain();
  }, [isLoading]);

  return { isLoading, collect: engine.handleOnClick };
}
