import { QueryClient } from '@tanstack/react-query';

import { whenCustomerIsKnown, whenCustomerLeaves } from '@/session/customer';

/** The answers that screens share, for the whole run. */
export const queryCache = new QueryClient();

/** What screens still show is asked for anew, by then without the login of whoever left. */
async function forgetAnswers(): Promise<void> {
  queryCache.getMutationCache().clear();
  await queryCache.cancelQueries();
  queryCache.removeQueries({ type: 'inactive' });
  void queryCache.resetQueries();
}

/** What was refused to a guest may be there for the customer who has logged in. */
const askAgain = (): Promise<void> =>
  queryCache.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

/** Called at start. */
export function startQueryCache(): void {
  whenCustomerLeaves(forgetAnswers);
  whenCustomerIsKnown(askAgain);
}
