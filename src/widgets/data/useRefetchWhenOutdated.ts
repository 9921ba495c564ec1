import { useEffect, useEffectEvent } from 'react';

import { useWidgetsStore } from '@/stores/widgets';

/** Fetches once more when the answer to an action has named the widget among those that it changed. */
export function useRefetchWhenOutdated(identifier: string, fetchWidgetData: () => void): void {
  const isOutdated = useWidgetsStore(({ widgets }) => widgets[identifier] === true);
  const refetch = useEffectEvent(() => {
    useWidgetsStore.getState().setWidgetState(identifier, false);
    fetchWidgetData();
  });
  useEffect(() => {
    if (isOutdated) refetch();
  }, [isOutdated]);
}
