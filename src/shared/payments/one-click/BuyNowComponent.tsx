import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useRawUserStore } from '@/session/user';
import { useAddressLocal } from '@/stores/addresses';
import { usePDPConfig } from '@/stores/app-utilities';
import { fetchCart, useCartStore } from '@/stores/cart';
import { holdsOnePieceOf, useGetPaymentOptionsOneClickStore } from '@/stores/one-click';
import { handleInitializeAppPresenceChecks } from '@/stores/payment-eligibility';

import { BuyNowBottomSheetWrapper, type IBuyNowBottomSheetWrapperProps } from './BuyNowBottomSheetWrapper';
import { useGetPaymentOptionsOneClick } from './useGetPaymentOptionsOneClick';

export interface IBuyNowComponentProps extends Pick<IBuyNowBottomSheetWrapperProps, 'isRx' | 'route'> {
  oneClickCheckout?: boolean;
}

function useIsEligible(oneClickCheckout: boolean): boolean {
  const isEnabled = Boolean(usePDPConfig()?.enableOneClickCheckout);
  const isReturning = useRawUserStore(({ user }) => Boolean(user.isLoggedIn && user.repeatUser));
  const [{ hasAddresses }] = useAddressLocal();
  // What an earlier press has added may still lie there, and is bought without a second piece.
  const added = useGetPaymentOptionsOneClickStore(({ addition }) => addition?.sku);
  const hasNothingElse = useCartStore(({ cart }) => cart.totalItems === 0 || (!!added && holdsOnePieceOf(added, cart)));
  const isCartLoaded = useCartStore((cart) => cart.isInitialCartLoaded);
  const isCartKnown = useCartStore((cart) => cart.changedAt > 0) || isCartLoaded;
  const seemsEligible = isEnabled && oneClickCheckout && isReturning && hasAddresses && hasNothingElse;

  // After an order, or once the sheet has closed, nobody else asks for the cart.
  const mustAsk = seemsEligible && !isCartLoaded;
  useFocusEffect(
    useCallback(() => {
      if (mustAsk && !useCartStore.getState().isCartLoading) void fetchCart();
    }, [mustAsk]),
  );
  return seemsEligible && isCartKnown;
}

/** Stands on every product's page: tells its buy bar whether one click will do, and holds the sheet for that. */
export function BuyNowComponent({ oneClickCheckout = false, isRx, route }: IBuyNowComponentProps) {
  const isEligible = useIsEligible(oneClickCheckout);
  useFocusEffect(
    useCallback(() => {
      const { setIsBuyNowEligible } = useGetPaymentOptionsOneClickStore.getState();
      setIsBuyNowEligible(isEligible);
      return () => setIsBuyNowEligible(false);
    }, [isEligible]),
  );

  const { getPaymentOptions } = useGetPaymentOptionsOneClick();
  const [areAppsChecked, setAreAppsChecked] = useState(false);
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isOpen = useGetPaymentOptionsOneClickStore((store) => store.showBuyNowBS);
  // The route opens the sheet on a cart that is no longer empty.
  const needsWaysToPay = isEligible || (isOpen && isLoggedIn && !areAppsChecked);
  useEffect(() => {
    if (!needsWaysToPay) return;
    void getPaymentOptions();
    void handleInitializeAppPresenceChecks().then(() => setAreAppsChecked(true));
  }, [needsWaysToPay, getPaymentOptions]);

  return <BuyNowBottomSheetWrapper isRx={isRx} route={route} areAppsChecked={areAppsChecked} />;
}
