import { useEffect, useEffectEvent } from 'react';

import { amount as rupees, record } from '@/core/shape';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { usePaymentEligibility } from '@/stores/cart';
import { useSavedCards } from '@/stores/checkout';

import { successRoute } from '../successRoute';

export const params = record({ ...successRoute.fields, amount: rupees });

/** Sees to the saved cards and to how the customer may pay, and gives its place to the screen that needs them. */
export function WalletPaymentInterstitial({ route }: IScreenProps) {
  const [{ cards, savedCardsLoading, savedCardsFetched }, savedCards] = useSavedCards();
  const [{ isEligibilityCallBeingMade, hasEligibilityCallBeenMade }, { checkAllEligibility }] = usePaymentEligibility();

  const lacksCards = !cards && !savedCardsLoading;
  const lacksEligibility = !isEligibilityCallBeingMade && !hasEligibilityCallBeenMade;
  const ask = useEffectEvent(() => {
    if (lacksCards) void savedCards.fetchSavedCards();
    if (lacksEligibility) void checkAllEligibility();
  });
  useEffect(() => ask(), [lacksCards, lacksEligibility]);

  const { amount, successScreen, successScreenParams } = params(route.params ?? {})!;
  const own = amount && successScreenParams.amount == null && { amount };
  const isReady = savedCardsFetched && hasEligibilityCallBeenMade;
  useExit(isReady ? { route: successScreen, params: { ...successScreenParams, ...own } } : undefined);

  return <CartAppShell />;
}
