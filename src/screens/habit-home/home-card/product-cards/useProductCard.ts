/*
 * Turns the two presses of a product card into calls of the page's actions and keeps what its
 * button shows. A tap is remembered and handed on together with callBack; the outcome passed to
 * callBack clears the tap and settles label and disabled state. The loading state is not stored
 * but worked out from the remembered tap, the running call and the cart's progress.
 */
import { useState } from 'react';

import { useIsUnderWay } from '@/actions';
import { useUntilNextAnswer } from '@/core/answers';
import { isCartChanging } from '@/stores/cart';
import type { ICtaOutcome, ICtaPress, IPageProgress } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import type { HorizontalProductCardData } from './shape';

export interface IProductCardActions {
  onCtaClick: (press: ICtaPress) => unknown;
  onCardClick: (press: ICtaPress) => unknown;
}

export interface IActions extends HorizontalProductCardData {
  actions: Partial<IProductCardActions>;
  dynamicState?: Partial<IPageProgress>;
  productCardNativeIds?: { card?: string; cta?: string };
}

/** The card's two presses, and what its button shows of them. */
export function useProductCard({ button, data, actions, dynamicState = {}, ...card }: IActions) {
  // Label and disabled state start from the data. What callBack sets holds until the page's next
  // answer, after which the data counts again.
  const [label, setLabel] = useUntilNextAnswer(button?.text ?? '');
  const [isDisabled, setIsDisabled] = useUntilNextAnswer(button?.isDisabled ?? false);
  // Two cards may offer the same product: only the one that was tapped loads.
  const [tapped, setTapped] = useState<CtaAction>();
  const isRunning = useIsUnderWay(tapped);

  // An 'ENDPOINT' outcome disables the button, and its status decides on the word of success.
  // 'ADD_TO_CART' changes 'Take' to 'Taken' and leaves the button enabled. Without an outcome just
  // the tap is cleared.
  function callBack({ action, status }: ICtaOutcome = {}): void {
    setTapped(undefined);
    if (action === 'ENDPOINT') setIsDisabled(true);
    const hasSucceeded = action === 'ENDPOINT' ? status : action === 'ADD_TO_CART';
    if (hasSucceeded && button?.successText) setLabel(button.successText);
  }

  // The object that is remembered is the same one that is handed to the action. The default {}
  // makes a tap count even when the card has no click data.
  function tap(run: ((press: ICtaPress) => unknown) | undefined, onClickEventData: CtaAction = {}): void {
    if (isRunning) return;
    setTapped(onClickEventData);
    run?.({ onClickEventData, callBack });
  }

  // With two cards of sku 'S1' and 'S1' updating, only the card that has a tap on record loads. A
  // card without a sku is left out, or undefined would equal a missing updatingItemId.
  const { isCartUpdating = false, updatingItemId } = dynamicState;
  const isBeingAdded = isCartUpdating && !!data?.sku && data.sku === updatingItemId && tapped !== undefined;
  return {
    button: { label, isDisabled, isLoading: (isRunning && tapped?.action === 'ENDPOINT') || isBeingAdded },
    onCardPress: () => tap(actions.onCardClick, card.onCardClickData),
    // While the cart changes, a press only shows that this product is on its way already.
    onButtonPress: () => tap(isCartChanging() ? undefined : actions.onCtaClick, card.onButtonClickData),
  };
}
