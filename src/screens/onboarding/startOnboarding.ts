import { whenCustomerLeaves } from '@/session/customer';

import { useAuthStore } from './steps/login/useAuthStore';

/** Called at start: held-back actions carry health answers, which the next customer must not get. */
export function startOnboarding(): void {
  whenCustomerLeaves(() => useAuthStore.setState(useAuthStore.getInitialState(), true));
}
