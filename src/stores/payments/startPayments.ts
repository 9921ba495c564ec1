import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

import { useOpenPayments } from './openPayments';
import { forgetRewards } from './useRewardsStore';

const useWatcherCall = create(() => ({ isCalled: false }));

/** The watcher's code is loaded when a screen that can pay shows, or an earlier run has left a payment open. */
export const callPaymentWatcher = (): void => useWatcherCall.setState({ isCalled: true });

export function useIsPaymentWatcherNeeded(): boolean {
  const hasOpenPayments = useOpenPayments(({ payments }) => payments.length > 0);
  return useWatcherCall(({ isCalled }) => isCalled) || hasOpenPayments;
}

/** Called at start. */
export function startPayments(): void {
  whenCustomerLeaves(forgetRewards);
}
