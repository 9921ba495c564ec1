import { QueryClient } from '@tanstack/react-query';

import { whenCustomerLeaves } from '@/session/customer';

/** The answers that screens share, for the whole run. */
export const queryCache = new QueryClient();

/** What screens still show is asked for anew, by then without the login of whoever left. */
async function forgetAnswers(): Promise<void> {
  queryCache.getMutationCache().clear();
  await queryCache.cancelQueries();
  queryCache.removeQueries({ type: 'inactive' });
  void queryCache.resetQueries();
}

/** Called at start. */
export const startQueryCache = (): void => void whenCustomerLeaves(forgetAnswers);
