import { use } from 'react';

import { AskedAt } from '@/core/answers';
import { useLazyWidget, useRefetchWhenOutdated } from '@/widgets/data';

import { boostWidgetData } from './shape';

interface IBoostSource {
  isLazy?: boolean;
  identifier?: string;
  url?: string;
}

/** A lazy boost fetches when it shows. Any boost with an address fetches when an answer has named it as outdated. */
export function useBoost({ isLazy = false, identifier = '', url = '', ...options }: IBoostSource) {
  const pageAskedAt = use(AskedAt);
  const [{ data, ...answer }, { fetchWidgetData }] = useLazyWidget({
    ...options,
    // A later page brings such a boost with it, and knows more than an answer of before.
    ...(!isLazy && { cacheTime: 0 }),
    identifier: isLazy ? identifier : `${identifier || url} ${pageAskedAt}`,
    url,
    disabled: !isLazy || !url,
  });

  function handleDataFetching(): void {
    if (url) fetchWidgetData();
  }

  useRefetchWhenOutdated(identifier, handleDataFetching);

  return [{ ...answer, data: boostWidgetData(data) }, { handleDataFetching }] as const;
}
