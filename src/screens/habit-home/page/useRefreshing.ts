import { useEffect, useState } from 'react';

const SPINNER_TIME = 1000;

/** The spinner of a pull to refresh, which turns for a fixed time however long `reload` takes. */
export function useRefreshing(reload: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return undefined;
    const timer = setTimeout(() => setRefreshing(false), SPINNER_TIME);
    return () => clearTimeout(timer);
  }, [refreshing]);

  function refresh(): void {
    setRefreshing(true);
    reload();
  }
  return [refreshing, refresh] as const;
}
