import { whenCustomerLeaves } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { useAuthStore } from './steps/login/useAuthStore';

/** Called at start: held-back actions carry health answers, which the next customer must not get. */
export function startOnboarding(): void {
  whenCustomerLeaves(() => {
    // A guest may be in the middle of it when the launch hears that the last run's customer has left.
    if (useRawUserStore.getState().isCustomerKnown) useAuthStore.setState(useAuthStore.getInitialState(), true);
  });
}
