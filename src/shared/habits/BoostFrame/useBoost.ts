import { useNextTry } from '@/session/changes';
import { useLazyWidget, useRefetchWhenOutdated } from '@/widgets/data';

import { boostWidgetData } from './shape';

interface IBoostSource {
  isLazy?: boolean;
  identifier?: string;
  url?: string;
}

/** A lazy boost fetches when it shows. Any boost with an address fetches when an answer has named it as outdated. */
export function useBoost({ isLazy = false, identifier = '', url = '', ...options }: IBoostSource) {
  const [{ data, ...answer }, { fetchWidgetData }] = useLazyWidget({
    ...options,
    // It is never fetched again by itself, and would cover what the next page brings.
    ...(!isLazy && { cacheTime: 0 }),
    identifier,
    url,
    disabled: !isLazy || !url,
  });

  function handleDataFetching(): void {
    if (url) fetchWidgetData();
  }

  useRefetchWhenOutdated(identifier, handleDataFetching);
  useNextTry(isLazy && answer.error !== null && data !== undefined);

  return [{ ...answer, data: boostWidgetData(data) }, { handleDataFetching }] as const;
}
