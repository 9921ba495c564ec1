/*
 * Holds a LazyPay payment back while the account is being linked, and makes it once the one-time
 * password is valid. A caller starts with linkLazyPay and has to draw the returned sheet; closing
 * the sheet drops the waiting payment.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { PayOptions } from '@/shared/payments/engine';
import { LazyPayOTPBottomSheet, useLazyPayLinking, useLazyPayOTPEvent } from '@/shared/payments/pay-later';

interface ILink {
  walletId?: string;
  source?: string;
  handleOnPay: (options: PayOptions) => void;
}

/** A first payment by LazyPay waits in a sheet until the customer has linked the account. */
export function useLazyPayLink({ walletId = '', source, handleOnPay }: ILink) {
  const { state, actions } = useLazyPayLinking();
  const { isLazyPayOTPValid } = state;
  useLazyPayOTPEvent({ lazyPayEventData: state, paymentSelectionEventData: { source } });
  const [waiting, setWaiting] = useState<{ options: PayOptions; otpScreenData: unknown }>();

  // Reads the latest payment and handler without making them dependencies, so the effect doesn't
  // pay again when only one of those changes.
  const payWaiting = useEffectEvent(() => waiting && handleOnPay(waiting.options));
  useEffect(() => {
    if (isLazyPayOTPValid) payWaiting();
  }, [isLazyPayOTPValid]);

  function linkLazyPay(options: PayOptions, otpScreenData: unknown): void {
    if (isLazyPayOTPValid) return handleOnPay(options);
    // A second press while a payment waits neither replaces it nor starts another linking.
    if (waiting) return;
    actions.setIsLazyOTPValid(null);
    setWaiting({ options, otpScreenData });
    void actions.handleLazyPayLinking(walletId);
  }

  const sheet = waiting && !isLazyPayOTPValid && (
    <LazyPayOTPBottomSheet
      otpScreenData={waiting.otpScreenData}
      lazyPayWalletId={walletId}
      isLazyPayOTPValid={isLazyPayOTPValid}
      actions={{ ...actions, onLazyPayBSToggle: () => setWaiting(undefined) }}
    />
  );
  return { linkLazyPay, sheet };
}
