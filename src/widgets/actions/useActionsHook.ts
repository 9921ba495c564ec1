import { isPlainObject, omit } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

import { useIsUnderWay } from '@/actions';
import { watchPage } from '@/core/navigation/navigationRef';
import { number } from '@/core/shape';
import { useCartStore } from '@/stores/cart';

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
  /** The last call of the card has succeeded. `following` is the action that is left, if any. */
  handleOnLastSuccess?: (answer: ICtaAnswer, following?: CtaAction) => void;
  /** The answer asks to wait before the next time. */
  handleOnSetTimerAgain?: (answer: ICtaAnswer) => void;
  handleOnFinishCountDown?: () => void;
  handleOnSetTimerData?: () => void;
  /** Whether the page shows by now that the call has been made. Asked when its answer was lost. */
  isDone?: () => boolean;
}

/** What the card waits for. */
interface IPending {
  index: number;
  cta: CtaAction;
  isUnderWay: boolean;
}

const isTakingIn = (cart: ReturnType<typeof useCartStore.getState>, skus: readonly string[]): boolean =>
  areArraysHavingCommonItems(skus, cart.itemsBeingUpdated);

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

/** Runs the one or two actions of a card: a call of the back end that succeeds leads on to the second. */
export function useActionsHook({ state, actions = {} }: { state: ICardState; actions?: ICardActions }) {
  const { index = -1, timer, type = '', firstAction, secondAction } = state;

  const { duration, timerData, startCountDown, stopCountDown } = useCardCountDown(timer);
  const tellOfCountDown = useEffectEvent(() => actions.handleOnSetTimerData?.());
  useEffect(() => {
    if (duration) tellOfCountDown();
  }, [duration]);

  const [pending, setPending] = useState<IPending | null>(null);
  const skus = pending ? skusOf(pending.cta) : [];
  const isRunning = useIsUnderWay(pending?.cta);
  // The cart may also have been taking the product in before the press.
  const isOnItsWayToCart = useCartStore((cart) => isTakingIn(cart, skus));
  const isUnderWay = pending?.index === index && (isRunning || isOnItsWayToCart);
  // Once over it is forgotten: what other cards start later is none of this one's.
  if (pending && pending.isUnderWay !== isUnderWay) setPending(isUnderWay ? { ...pending, isUnderWay } : null);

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
    // What another card is adding already isn't added twice: this one then only shows that.
    const isBeingAdded = isTakingIn(useCartStore.getState(), skusOf(cta));
    setPending({ index, cta, isUnderWay: isBeingAdded });
    if (isBeingAdded) return;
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

  function start(chain: readonly CtaAction[]): void {
    if (!isUnderWay) run(chain);
  }

  function handleOnClickActions(card: Pick<ICardState, 'firstAction' | 'secondAction'>): void {
    start([card.firstAction, card.secondAction].filter(doesObjectExist));
  }

  return {
    state: { isLoading: isUnderWay, timerData },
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
