import { useEffect, useRef } from 'react';

import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import { recordOnAllAnalyticsSelective } from '@/utils/analytics';

interface ITriggerAnalyticsWrapperProps {
  /** Recorded as it is. */
  eventName?: string;
  analyticsData?: object | null;
}

/** Nothing to see: it records once that the customer's page came with it. */
export function TriggerAnalyticsWrapper({ eventName, analyticsData }: ITriggerAnalyticsWrapperProps) {
  const isRecorded = useRef(false);
  useEffect(() => {
    const name = textOf(eventName);
    if (!name || isRecorded.current) return;
    isRecorded.current = true;
    recordOnAllAnalyticsSelective(name, recordOf(analyticsData) ?? {}, { MIXPANEL: true });
  }, [eventName, analyticsData]);
  return null;
}
