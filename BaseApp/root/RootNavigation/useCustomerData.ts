import { useEffect } from 'react';

import { useRawUserStore } from '@/session/user';
import { useDigitalWallet } from '@/stores/app-utilities';
import { fetchCart, useCartStore } from '@/stores/cart';

/** What follows the launch has the network first. */
const WALLET_DELAY = 3000;

/** Keeps the numbers in the top bar true to the customer in force. */
export function useCustomerData(): void {
  const { fetchDigitalWalletPoints } = useDigitalWallet();
  useEffect(() => {
    const timer = setTimeout(fetchDigitalWalletPoints, WALLET_DELAY);
    return () => clearTimeout(timer);
  }, [fetchDigitalWalletPoints]);

  const isUserHydration = useRawUserStore((state) => state.isUserHydration);
  useEffect(() => {
    if (!isUserHydration && !useCartStore.getState().isCartLoading) void fetchCart(true);
  }, [isUserHydration]);
}
