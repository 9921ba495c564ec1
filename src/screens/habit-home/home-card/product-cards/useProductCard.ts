import { useState } from 'react';

import { useCartStore } from '@/stores/cart';
import { type ICtaOutcome, type ICtaPress, useOwnTasks } from '@/widgets/actions';
import type { CtaAction } from '@/widgets/ctaAction';

import type { HorizontalProductCardData } from './shape';

export interface IProductCardActions {
  /** The promise of either tells when a call is over. */
  onCtaClick: (press: ICtaPress) => unknown;
  onCardClick: (press: ICtaPress) => unknown;
}

export interface IProductCardContext {
  isCartUpdating: boolean;
  updatingItemId: string | null;
  isEndPointCalled: boolean;
}

export interface IActions extends HorizontalProductCardData {
  itemIndex: number;
  actions: Partial<IProductCardActions>;
  dynamicState?: Partial<IProductCardContext>;
  productCardNativeIds?: { card?: string; cta?: string };
}

/** The card's two presses, and what its button shows of them. */
export function useProductCard({ button, data, itemIndex, actions, dynamicState = {}, ...card }: IActions) {
  const { isCartUpdating = false, updatingItemId, isEndPointCalled = false } = dynamicState;
  const [label, setLabel] = useState(button?.text ?? '');
  const [isDisabled, setIsDisabled] = useState(button?.isDisabled ?? false);
  // Two cards may offer the same product: only the one that was tapped loads.
  const [tappedAt, setTappedAt] = useState<number>();
  const calls = useOwnTasks();

  function callBack({ action, status }: ICtaOutcome = {}): void {
    setTappedAt(undefined);
    if (action === 'ENDPOINT') setIsDisabled(true);
    const hasSucceeded = action === 'ENDPOINT' ? status : action === 'ADD_TO_CART';
    if (hasSucceeded && button?.successText) setLabel(button.successText);
  }

  function tap(run: ((press: ICtaPress) => unknown) | undefined, onClickEventData: CtaAction = {}): void {
    if (calls.isBusyNow()) return;
    setTappedAt(itemIndex);
    const task = run?.({ onClickEventData, callBack });
    if (onClickEventData.action === 'ENDPOINT') calls.waitFor(Promise.resolve(task));
  }

  // A second press can come before the page has told of the first.
  const isCartBusyNow = () => isCartUpdating || useCartStore.getState().isCartUpdating;

  // The page's flag stands for the calls of other cards too.
  const isCalling = isEndPointCalled && calls.isBusy;
  const isBeingAdded = isCartUpdating && updatingItemId === data?.sku && tappedAt === itemIndex;
  return {
    button: { label, isDisabled, isLoading: isCalling || isBeingAdded },
    onCardPress: () => tap(actions.onCardClick, card.onCardClickData),
    onButtonPress: () => tap(isCartBusyNow() ? undefined : actions.onCtaClick, card.onButtonClickData),
  };
}
