import { use, useEffect, useRef } from 'react';

import { AskedAt } from '@/core/answers';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import { recordOnAllAnalyticsSelective } from '@/utils/analytics';

interface ITriggerAnalyticsWrapperProps {
  /** Recorded as it is. */
  eventName?: string;
  analyticsData?: object | null;
}

/** Nothing to see: it records once for each page of the customer's that came with it. */
export function TriggerAnalyticsWrapper({ eventName, analyticsData }: ITriggerAnalyticsWrapperProps) {
  const askedAt = use(AskedAt);
  const recordedFor = useRef<number>(undefined);
  useEffect(() => {
    const name = textOf(eventName);
    if (!name || recordedFor.current === askedAt) return;
    recordedFor.current = askedAt;
    recordOnAllAnalyticsSelective(name, recordOf(analyticsData) ?? {}, { MIXPANEL: true });
  }, [eventName, analyticsData, askedAt]);
  return null;
}
