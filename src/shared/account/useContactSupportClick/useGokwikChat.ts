import { useEffect } from 'react';

import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { GokwikCheckout } from '@/platform/payments/checkout-service';
import { useRawUserStore } from '@/session/user';

function hasWorked(step: () => void): boolean {
  try {
    step();
    return true;
  } catch (error) {
    logError(error, { context: 'useGokwikChat' });
    return false;
  }
}

/** The support chat inside the app, which knows a customer by the phone number. */
export function useGokwikChat() {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const phoneNumber = useRawUserStore(({ user }) => user.phoneNumber);

  useEffect(() => {
    if (isLoggedIn) hasWorked(() => GokwikCheckout.init(BRAND_CONFIG.GOKWIK_MERCHANT_ID, phoneNumber));
  }, [isLoggedIn, phoneNumber]);

  /** Tells whether it has opened. */
  const openChat = (): boolean => isLoggedIn && hasWorked(() => GokwikCheckout.openChat(true));
  return { openChat };
}
