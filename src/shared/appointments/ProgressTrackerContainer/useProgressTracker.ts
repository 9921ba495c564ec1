import { useEffect, useEffectEvent } from 'react';

import type { Shaped } from '@/core/shape';
import { useLazyWidget } from '@/widgets/data';

import { type progressTrackerContainer, progressTrackerData } from './shape';

export function getNewUrl({ params = {}, url }: { params?: Readonly<Record<string, string>>; url: string }): string {
  const [base, query] = url.split('?');
  const added = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${base}?${[...(query ? [query] : []), ...added].join('&')}`;
}

type Source = Shaped<typeof progressTrackerContainer> & { orderId?: string };

export function useProgressTracker({ orderId = '', identifier = '', url, ...options }: Source) {
  const [{ loading, error, data, askedAt }, { fetchWidgetData }] = useLazyWidget({
    ...options,
    // One order's cards must not stand in for another's.
    identifier: identifier && orderId ? `${identifier}/${orderId}` : identifier,
    url: orderId ? getNewUrl({ params: { orderId }, url }) : url,
  });

  // What is kept may tell of the time before an appointment was booked.
  const fetchAnew = useEffectEvent(fetchWidgetData);
  useEffect(() => fetchAnew(), []);

  return [
    { loading, error, data: progressTrackerData(data), askedAt },
    { handleDataFetching: fetchWidgetData },
  ] as const;
}
