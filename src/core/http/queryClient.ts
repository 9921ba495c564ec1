import { notifyManager, type Query, QueryClient } from '@tanstack/react-query';
import { noop } from 'es-toolkit';

/** The HTTP core tries again where a request asks for it, and without a connection a call fails instead of waiting. */
export function createQueryClient(): QueryClient {
  // An answer shows at once. The library's own timer would put it behind all else that a busy phone has to do.
  notifyManager.setScheduler((notify) => void Promise.resolve().then(notify));
  return new QueryClient({
    defaultOptions: {
      queries: { retry: false, networkMode: 'always', refetchOnWindowFocus: false },
      mutations: { retry: false, networkMode: 'always' },
    },
  });
}

/** The `meta` of a query whose answer is out of date after a login and at the home refetch. */
export const PERSONAL = { isPersonal: true } as const;

export const isPersonal = ({ meta }: Query): boolean => meta?.isPersonal === true;

/** What shows is fetched now, and stays until the new answer is there; the rest when it shows again. */
export async function refreshPersonalAnswers(client: QueryClient): Promise<void> {
  const personal = { predicate: isPersonal };
  // What is under way may tell of the time before.
  const underWay = client.getQueryCache().findAll({ ...personal, fetchStatus: 'fetching' });
  await client.cancelQueries(personal);
  void client.invalidateQueries(personal);
  // That leaves out a disabled query, which somebody has asked for by hand and still waits for.
  for (const query of underWay) if (query.getObserversCount() > 0) query.fetch().catch(noop);
}
