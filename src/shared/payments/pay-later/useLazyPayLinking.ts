import { useEffect, useRef, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { isRefusal, postResource, readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { getSimplBnplWalletList, usePaymentEligibilityStore } from '@/stores/payment-eligibility';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

export const LAZYPAY_OTP_FILLED_VALUE = 'LazyPay BNPL';

const NOT_SENT = 'We could not send the OTP. Please try again.';
const NOT_CHECKED = 'We could not verify the OTP. Please try again.';

const ofWallet = (url: string, walletId: string) => `${url}/${encodeURIComponent(walletId)}`;

/** Asks LazyPay to send the customer a code. */
async function handleLazyPayLinking(walletId: string): Promise<void> {
  try {
    const { isError, status, message } = await postResource(ofWallet(API_URL.LAZYPAY_LINKING, walletId), {});
    if (isError || status === false) throw new Error(message);
    analytics.trigger(EVENT_MAP.OTP_SEEN, { 'Logged In from': LAZYPAY_OTP_FILLED_VALUE });
  } catch (error) {
    apiErrorToastAndEvent({ error, showToast: true, toastMsg: NOT_SENT });
  }
}

/** Whether LazyPay takes the code; null when it couldn't be asked. */
async function confirm(walletId: string, otp: string): Promise<boolean | null> {
  try {
    const { isError, status } = await postResource(ofWallet(API_URL.LAZYPAY_AUTHENTICATION, walletId), { otp });
    return !isError && status !== false;
  } catch (error) {
    const failure = readFailure(error);
    if (failure.hasCustomerLeft) return null;
    // The error itself carries the request, and with it the code.
    logError(new Error(failure.message), { context: 'handleLazyPayAuthentication', status: failure.status });
    if (isRefusal(failure)) return false;
    toast('warning', NOT_CHECKED);
    return null;
  }
}

/** A payment needs the wallet's tokens, which the list tells only once it is linked. */
async function fetchTokens(): Promise<boolean> {
  await getSimplBnplWalletList();
  return Boolean(usePaymentEligibilityStore.getState().eligibilityData?.lazyPayData.lazyPayDirectToken);
}

/** `isLazyPayOTPValid` turns true when the account is linked and its tokens are in the eligibility store. */
export function useLazyPayLinking() {
  const [isLazyPayOTPValid, setIsLazyOTPValid] = useState<boolean | null>(null);
  // A code works once: after it, only the tokens may still be missing.
  const linkedWalletId = useRef<string>(undefined);

  async function handleLazyPayAuthentication(walletId: string, otp: string): Promise<void> {
    const verdict = linkedWalletId.current === walletId || (await confirm(walletId, otp));
    if (verdict) {
      linkedWalletId.current = walletId;
      if (await fetchTokens()) setIsLazyOTPValid(true);
      else toast('warning', NOT_CHECKED);
    } else if (linkedWalletId.current !== walletId) setIsLazyOTPValid(verdict);
  }

  return {
    state: { isLazyPayOTPValid },
    actions: { handleLazyPayLinking, handleLazyPayAuthentication, setIsLazyOTPValid },
  };
}

export interface ILazyPayActions {
  handleLazyPayLinking?: (walletId: string) => unknown;
  handleLazyPayAuthentication?: (walletId: string, otp: string) => unknown;
  setIsLazyOTPValid?: (isValid: boolean | null) => void;
}

interface ILazyPayOTPEvent {
  lazyPayEventData?: { isLazyPayOTPValid?: boolean | null };
  paymentSelectionEventData?: { source?: string };
}

export function useLazyPayOTPEvent({ lazyPayEventData, paymentSelectionEventData }: ILazyPayOTPEvent): void {
  const isValid = lazyPayEventData?.isLazyPayOTPValid;
  const source = paymentSelectionEventData?.source;
  useEffect(() => {
    if (!isValid) return;
    analytics.trigger(EVENT_MAP.OTP_FILLED, { 'Logged In from': LAZYPAY_OTP_FILLED_VALUE, 'Checkout Type': source });
  }, [isValid, source]);
}
