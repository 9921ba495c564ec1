import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';
import { fetchCart, openCart, useCartRenewal, useCartStore } from '@/stores/cart';
import { fetchWalletPoints } from '@/stores/wallet';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { FetchOutcome } from './cartStage';

function reportView(source?: string): void {
  const { cart } = useCartStore.getState();
  const couponCodeValue = cart.appliedDiscount.discount?.coupon?.value ?? '';
  analytics.trigger(EVENT_MAP.CART_VIEWED, { cart, source, couponCodeValue });
}

/** Keeps the cart fresh. A visit outlasts the screens that open above the cart; in a tab it ends with another tab. */
export function useCartVisit({ navigation, route: { key } }: IScreenProps, source?: string) {
  const [outcome, setOutcome] = useState<FetchOutcome>('pending');
  const [isAnimationDismissed, setIsAnimationDismissed] = useState(false);
  const isReported = useRef(false);
  const lastFetch = useRef(0);

  const load = useCallback(async () => {
    lastFetch.current += 1;
    const thisFetch = lastFetch.current;
    setOutcome('pending');
    // Whoever comes back may have changed elsewhere what the cart shows: the wallet, the address.
    const isIn = await (isReported.current ? fetchCart() : openCart());
    if (thisFetch === lastFetch.current) setOutcome(isIn ? 'done' : 'failed');
  }, []);

  // After a failure it is asked for until it comes.
  const isOutdated = useCartStore((cart) => cart.isOutdated);
  const latestOutcome = outcome === 'failed' && !isOutdated ? 'done' : outcome;
  const isIn = latestOutcome === 'done';
  useEffect(() => {
    if (!isIn || isReported.current) return;
    isReported.current = true;
    reportView(source);
  }, [isIn, source]);

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => {
        lastFetch.current += 1;
        setOutcome((held) => (held === 'done' ? 'away' : held));
        const { type, routes, index } = navigation.getState();
        if (type !== 'tab' || routes[index]?.key === key) return;
        isReported.current = false;
        setIsAnimationDismissed(false);
      };
    }, [load, navigation, key]),
  );
  // Below, or it would ask before the visit does, and twice.
  useCartRenewal();

  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) void fetchWalletPoints();
    }, [isLoggedIn]),
  );

  return {
    outcome: latestOutcome,
    retry: () => void load(),
    isAnimationDismissed,
    handleAnimationClick: () => setIsAnimationDismissed(true),
  };
}
