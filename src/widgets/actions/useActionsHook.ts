import { isPlainObject, omit } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

import { useIsUnderWay } from '@/actions';
import { watchPage } from '@/core/navigation/navigationRef';
import { number } from '@/core/shape';
import { isCartChanging, useCartStore } from '@/stores/cart';

import type { CtaAction } from '../ctaAction';
import { areArraysHavingCommonItems, doesObjectExist, type IModalChoice, skusOf, withChoice } from './cta';
import type { ICtaPress } from './ctaPress';
import type { IPageProgress } from './pageProgress';
import { useCardCountDown } from './useCardCountDown';

/** The data that a call of the back end was answered with. */
export interface ICtaAnswer {
  readonly action: 'ENDPOINT';
  readonly [field: string]: unknown;
}

interface ICardState extends Partial<Omit<IPageProgress, 'updatingItemId'>> {
  /** The card's place in its list. */
  index?: number;
  /** How long to count down from when the card shows, in milliseconds. */
  timer?: number;
  /** The pages are fetched again after what an "UPLOAD" card has sent. */
  type?: string;
  firstAction?: CtaAction | null;
  secondAction?: CtaAction | null;
  /** Also one that comes while the card's call runs. */
  takesEachPress?: boolean;
}

interface ICardActions {
  /** Runs one action, as the page's `onCtaClick` does. */
  onTaskCompleted?: (press: ICtaPress) => unknown;
  setModalData?: (data: unknown) => void;
  setIsDisplayed?: (isDisplayed: boolean) => void;
  refreshPages?: () => void;
  handleOnSuccess?: (answer: ICtaAnswer) => void;
  /** The last call of the card has succeeded. `following` is the action that is left, if any. */
  handleOnLastSuccess?: (answer: ICtaAnswer, following?: CtaAction) => void;
  /** The answer asks to wait before the next time. */
  handleOnSetTimerAgain?: (answer: ICtaAnswer) => void;
  handleOnFinishCountDown?: () => void;
  handleOnSetTimerData?: () => void;
  /** Whether the page shows by now that the call has been made. Asked when its answer was lost. */
  isDone?: () => boolean;
}

/** What the card was last pressed for. */
interface IPending {
  index: number;
  cta: CtaAction;
  /** The page has told that the cart takes in what it adds. */
  isOnItsWay: boolean;
}

/**
 * Runs although the customer has left the page, which keeps its modal for their return. Any other action could open
 * something over the next one.
 */
const OPENS_NOTHING: readonly unknown[] = [
  'ENDPOINT',
  'OPEN_MODAL',
  'ADD_TO_CART',
  'ADD_TO_CART_MULTIPLE',
  'FETCH_WALLET_POINTS',
  'RELOAD_HOMEPAGE',
  'TRIGGER_EVENTS',
];

/** An addition may ask for the cart to open after it. */
const withoutOpening = ({ actionData, ...cta }: CtaAction): CtaAction => ({
  ...cta,
  actionData: omit({ ...actionData }, ['shouldNavigateToScreen']),
});

/**
 * Runs the one or two actions of a card: a call of the back end that succeeds leads on to the second. A card that hands
 * over `isCartUpdating` rests while the cart changes; any other one takes presses all the same.
 */
export function useActionsHook({ state, actions = {} }: { state: ICardState; actions?: ICardActions }) {
  const { index = -1, timer, type = '', firstAction, secondAction, takesEachPress = false } = state;
  const { isCartUpdating, updatingMultipleItemIds, isEndPointCalled } = state;

  const { duration, timerData, startCountDown, stopCountDown } = useCardCountDown(timer);
  const tellOfCountDown = useEffectEvent(() => actions.handleOnSetTimerData?.());
  useEffect(() => {
    if (duration) tellOfCountDown();
  }, [duration]);

  const [pending, setPending] = useState<IPending | null>(null);
  const pressed = pending?.index === index ? pending.cta : undefined;
  const call = pressed?.action === 'ENDPOINT' ? pressed : undefined;
  const isCalling = useIsUnderWay(call);
  const isOnItsWay =
    !!isCartUpdating && !!pressed && areArraysHavingCommonItems(skusOf(pressed), updatingMultipleItemIds);
  // Once in the cart it is forgotten: what other cards add later is none of this one's.
  if (pending && pending.isOnItsWay !== isOnItsWay) setPending(isOnItsWay ? { ...pending, isOnItsWay } : null);

  function finish(answer: ICtaAnswer, following?: CtaAction): void {
    setPending(null);
    const { timer: sent, isComplete } = isPlainObject(answer.timerData) ? answer.timerData : {};
    const wait = number(sent);
    if (wait !== undefined && isComplete !== true) {
      startCountDown(wait);
      actions.handleOnSetTimerAgain?.(answer);
    } else {
      if (wait !== undefined) stopCountDown();
      actions.handleOnSuccess?.(answer);
      if (following?.action !== 'ENDPOINT') actions.handleOnLastSuccess?.(answer, following);
    }
  }

  function run([cta, ...next]: readonly CtaAction[]): void {
    if (!cta) return;
    setPending({ index, cta, isOnItsWay: false });
    const extras = {
      ...(cta.action === 'OPEN_MODAL' && {
        setModalData: actions.setModalData,
        setIsDisplayed: actions.setIsDisplayed,
        onModalDataSelected: (choice: IModalChoice) => start(next.map((action) => withChoice(action, choice))),
      }),
      ...(cta.action === 'ENDPOINT' && { isDone: actions.isDone }),
      ...(type === 'UPLOAD' && { onSuccessCallback: actions.refreshPages }),
    };
    const isStillThere = watchPage();
    actions.onTaskCompleted?.({
      onClickEventData: { ...cta, actionData: { ...cta.actionData, ...extras } },
      callBack({ action, data } = {}) {
        if (action !== 'ENDPOINT') return;
        finish({ ...(isPlainObject(data) && data), action }, next[0]);
        if (isStillThere()) run(next);
        else run(next.filter(({ action }) => OPENS_NOTHING.includes(action)).map(withoutOpening));
      },
      type,
    });
  }

  /** For presses alone: what follows the answer to a call isn't held back. */
  function start(chain: readonly CtaAction[]): void {
    const [cta] = chain;
    if (!cta || (isCalling && !takesEachPress)) return;
    if (isCartUpdating === undefined || !isCartChanging()) run(chain);
    // The press only shows that its product is on its way already.
    else if (areArraysHavingCommonItems(skusOf(cta), useCartStore.getState().itemsBeingUpdated))
      setPending({ index, cta, isOnItsWay: false });
  }

  function handleOnClickActions(card: Pick<ICardState, 'firstAction' | 'secondAction'>): void {
    start([card.firstAction, card.secondAction].filter(doesObjectExist));
  }

  return {
    state: { isLoading: isOnItsWay || isCalling || (!!call && isEndPointCalled === true), timerData },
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
