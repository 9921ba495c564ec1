import { useEffect, useState } from 'react';

import { tellFailedRefresh } from '@/session/launch-failure';

const SPINNER_TIME = 1000;

/**
 * The spinner of a pull to refresh, which turns for a fixed time however long `reload` takes. The failure that this
 * resolves to is told.
 */
export function useRefreshing(reload: () => Promise<Error | undefined> | void) {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), SPINNER_TIME);
    return () => clearTimeout(timer);
  }, [refreshing]);

  async function refresh(): Promise<void> {
    setRefreshing(true);
    const failure = await reload();
    if (failure) tellFailedRefresh(failure);
  }
  return [refreshing, () => void refresh()] as const;
}
