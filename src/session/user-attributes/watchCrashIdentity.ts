import { mapValues, pick } from 'es-toolkit';

import { crashReporter } from '@/platform/diagnostics/crash-reporting';

import { whenCustomerLeaves } from '../customer';
import { type UserRecord, useRawUserStore } from '../user';

const ATTRIBUTES = ['email', 'phoneNumber', 'repeatUser', 'emailRegistered', 'id', 'firstName', 'lastName'] as const;

/** Support finds a customer's crashes by them. A guest stays unknown. */
function setUserDetails(user: UserRecord): void {
  if (user.isLoggedIn)
    crashReporter.identify({ userId: user.email, attributes: mapValues(pick(user, ATTRIBUTES), String) });
}

/** Tells the crash reporter who the customer is, and makes it forget, until it is stopped. */
export function watchCrashIdentity(): () => void {
  setUserDetails(useRawUserStore.getState().user);
  const stopUser = useRawUserStore.subscribe(({ user }, before) => {
    if (user !== before.user) setUserDetails(user);
  });
  const stopLeaving = whenCustomerLeaves(() => crashReporter.identify());
  return () => {
    stopUser();
    stopLeaving();
  };
}
