import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useGoBack } from '@/navigation/hooks';
import { isPayingClosed, type PayOptions, useIsPayingClosed } from '@/shared/payments/engine';
import { useCartRenewal } from '@/stores/cart';

/** Milliseconds in which the provider's own view comes up. */
const STAY = 3000;

/**
 * Hands one payment to the screen below, and then returns there, where its outcome shows. `paymentType` is the method's:
 * what changes an order hinders no top-up.
 */
export function useHandOver(handleOnPay?: (options: PayOptions) => unknown, paymentType?: string) {
  const kind = paymentType === 'WALLET' ? 'wallet' : 'order';
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [isPaying, setIsPaying] = useState(false);
  // The view's state comes too late for a second press.
  const isTaken = useRef(false);
  const leave = useEffectEvent(() => goBack());

  useEffect(() => {
    if (!isPaying) return undefined;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) leave();
      isTaken.current = false;
      setIsPaying(false);
    }, STAY);
    return () => clearTimeout(timer);
  }, [isPaying, navigation]);

  /** False when one has been handed over already, or none may start now. */
  function handOver(options: PayOptions): boolean {
    if (isTaken.current || isPayingClosed(kind)) return false;
    isTaken.current = true;
    setIsPaying(true);
    Keyboard.dismiss();
    handleOnPay?.(options);
    return true;
  }

  const isClosed = useIsPayingClosed(kind);
  useCartRenewal();
  return { isBusy: isPaying || isClosed, handOver };
}
