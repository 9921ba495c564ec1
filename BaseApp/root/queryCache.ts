import type { Query } from '@tanstack/react-query';

import { createQueryClient, isPersonal, refreshPersonalAnswers } from '@/core/http/queryClient';
import { whenPagesRefetch } from '@/session/changes';
import { whenCustomerIsKnown, whenCustomerLeaves } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

/** The answers that screens share, for the whole run. */
export const queryCache = createQueryClient();

const isUnused = (query: Query): boolean => query.getObserversCount() === 0;

/** What screens still show is asked for anew, by then without the login of whoever left. */
async function forgetAnswers(): Promise<void> {
  queryCache.getMutationCache().clear();
  await queryCache.cancelQueries();
  // A view would go on showing a query that is only removed, also a disabled one.
  void queryCache.resetQueries();
  queryCache.removeQueries({ predicate: isUnused });
}

/** What was refused to a guest may be there for the customer who has logged in. */
const askAgain = (): Promise<void> =>
  queryCache.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });

type UserState = ReturnType<typeof useRawUserStore.getState>;

function refreshAtLogin(now: UserState, before: UserState): void {
  // The launch only learns whose login the requests have carried all along.
  const isLaunch = now.initialHydrationDone && !before.initialHydrationDone;
  if (isLaunch || before.user.isLoggedIn || !now.user.isLoggedIn) return;
  queryCache.removeQueries({ predicate: (query) => isPersonal(query) && isUnused(query) });
  void refreshPersonalAnswers(queryCache);
}

/** Called at start. */
export function startQueryCache(): void {
  whenCustomerLeaves(forgetAnswers);
  whenCustomerIsKnown(askAgain);
  useRawUserStore.subscribe(refreshAtLogin);
  whenPagesRefetch(() => refreshPersonalAnswers(queryCache));
}
