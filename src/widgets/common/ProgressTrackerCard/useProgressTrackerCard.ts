import { useUntilNextAnswer } from '@/core/answers';

import { type ICtaPress, useActionsHook } from '../../actions';
import type { CtaAction } from '../../ctaAction';
import type { IFooterSection } from './Footer';

export interface ICardWithButton {
  footerSection?: IFooterSection | null;
  firstAction?: CtaAction | null;
  secondAction?: CtaAction | null;
  /** The card's place among its siblings. */
  index?: number;
}

export interface IProgressTrackerActions {
  /** Carries out an action of the card. */
  onProgressTrackerCardClick?: (press: ICtaPress) => unknown;
  /** With these two the page's modal is filled and shown. */
  setModalData?: (data: unknown) => void;
  setIsDisplayed?: (isDisplayed: boolean) => void;
}

/** A button that calls the back end once. */
export function useProgressTrackerCard(card: ICardWithButton, actions: IProgressTrackerActions = {}) {
  const { footerSection, firstAction, secondAction, index } = card;
  const isEnable = footerSection?.button?.isEnable === true;
  const [isDone, setIsDone] = useUntilNextAnswer(false);
  const rest = () => setIsDone(true);
  const { onProgressTrackerCardClick, setModalData, setIsDisplayed } = actions;
  const engine = useActionsHook({
    state: { index, firstAction, secondAction },
    actions: {
      onTaskCompleted: onProgressTrackerCardClick,
      setModalData,
      setIsDisplayed,
      handleOnSuccess: rest,
      handleOnSetTimerAgain: rest,
    },
  });
  const { isLoading } = engine.state;
  return { isLoading, isButtonEnable: isEnable && !isLoading && !isDone, onClick: engine.actions.handleOnClick };
}
