import { useEffect } from 'react';

import { anyRecord, record, type Shaped, text } from '@/core/shape';
import { triggerAllAnalyticsEvents } from '@/utils/analytics';

export const pageViewEvent = record({ eventName: text, eventData: anyRecord });

/** Reports the event that a page's record names, once for each record that arrives. */
export function usePageViewEvent(event?: Shaped<typeof pageViewEvent>): void {
  useEffect(() => {
    if (event?.eventName) triggerAllAnalyticsEvents(event.eventName, event.eventData ?? {}, '');
  }, [event]);
}
