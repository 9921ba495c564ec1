import { isNumber, isPlainObject } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

import { textOf } from '@/lumo/src/utils/serverData';

import type { CtaAction } from '../ctaAction';
import { areArraysHavingCommonItems, doesObjectExist, type IModalChoice, skusOf, withChoice } from './cta';
import type { ICtaPress } from './ctaPress';
import { useCardCountDown } from './useCardCountDown';

/** The data that a call of the back end was answered with. */
export interface ICtaAnswer {
  readonly action: 'ENDPOINT';
  readonly [field: string]: unknown;
}

interface ICardState {
  /** The card's place in its list. */
  index?: number;
  /** How long to count down from when the card shows, in milliseconds. */
  timer?: number;
  /** The pages are fetched again after what an "UPLOAD" card has sent. */
  type?: string;
  /** These three are what the page tells in its context. */
  isCartUpdating?: boolean;
  updatingMultipleItemIds?: readonly string[];
  isEndPointCalled?: boolean;
  firstAction?: CtaAction | null;
  secondAction?: CtaAction | null;
}

interface ICardActions {
  /** Runs one action, as the page's `onCtaClick` does. */
  onTaskCompleted?: (press: ICtaPress) => unknown;
  setModalData?: (data: unknown) => void;
  setIsDisplayed?: (isDisplayed: boolean) => void;
  refreshPages?: () => void;
  handleOnSuccess?: (answer: ICtaAnswer) => void;
  /** The answer asks to wait before the next time. */
  handleOnSetTimerAgain?: (answer: ICtaAnswer) => void;
  handleOnFinishCountDown?: () => void;
  handleOnSetTimerData?: () => void;
}

/** What the card waits for. */
interface IPending {
  index: number;
  action: string;
  skus: readonly string[];
  /** The page has told that it is under way. */
  isUnderWay: boolean;
}

/** Runs the one or two actions of a card: a call of the back end that succeeds leads on to the second. */
export function useActionsHook({ state, actions = {} }: { state: ICardState; actions?: ICardActions }) {
  const { index = -1, timer, type = '', firstAction, secondAction } = state;
  const { isCartUpdating = false, updatingMultipleItemIds, isEndPointCalled = false } = state;

  const { duration, timerData, startCountDown, stopCountDown } = useCardCountDown(timer);
  const tellOfCountDown = useEffectEvent(() => actions.handleOnSetTimerData?.());
  useEffect(() => {
    if (duration) tellOfCountDown();
  }, [duration]);

  const [pending, setPending] = useState<IPending | null>(null);
  const isRunning =
    pending?.action === 'ENDPOINT'
      ? isEndPointCalled
      : isCartUpdating && areArraysHavingCommonItems(pending?.skus, updatingMultipleItemIds);
  const isLoading = pending?.index === index && isRunning;
  // Once over it is forgotten: what other cards start later is none of this one's.
  if (pending && pending.isUnderWay !== isLoading) setPending(isLoading ? { ...pending, isUnderWay: true } : null);

  function finish(answer: ICtaAnswer): void {
    setPending(null);
    const { timer: wait, isComplete } = isPlainObject(answer.timerData) ? answer.timerData : {};
    if (isNumber(wait) && isComplete !== true) {
      startCountDown(wait);
      actions.handleOnSetTimerAgain?.(answer);
    } else {
      if (isNumber(wait)) stopCountDown();
      actions.handleOnSuccess?.(answer);
    }
  }

  function run([cta, ...next]: readonly CtaAction[]): void {
    if (!cta) return;
    // While the cart changes nothing is started. The card then only shows whether its product is part of that.
    setPending({ index, action: textOf(cta.action), skus: skusOf(cta), isUnderWay: isCartUpdating });
    if (isCartUpdating) return;
    const extras = {
      ...(cta.action === 'OPEN_MODAL' && {
        setModalData: actions.setModalData,
        setIsDisplayed: actions.setIsDisplayed,
        onModalDataSelected: (choice: IModalChoice) => run(next.map((action) => withChoice(action, choice))),
      }),
      ...(type === 'UPLOAD' && { onSuccessCallback: actions.refreshPages }),
    };
    actions.onTaskCompleted?.({
      onClickEventData: { ...cta, actionData: { ...cta.actionData, ...extras } },
      callBack({ action, data } = {}) {
        if (action !== 'ENDPOINT') return;
        finish({ ...(isPlainObject(data) && data), action });
        run(next);
      },
      type,
    });
  }

  function handleOnClickActions(card: Pick<ICardState, 'firstAction' | 'secondAction'>): void {
    if (!isLoading) run([card.firstAction, card.secondAction].filter(doesObjectExist));
  }

  return {
    state: { isLoading, timerData },
    actions: {
      handleOnClick: () => handleOnClickActions({ firstAction, secondAction }),
      handleOnClickActions,
      onFinishCountDown() {
        stopCountDown();
        actions.handleOnFinishCountDown?.();
      },
    },
  };
}
