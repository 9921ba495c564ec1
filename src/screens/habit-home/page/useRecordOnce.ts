import { useEffect, useEffectEvent } from 'react';

import type { Shape, Shaped } from '@/core/shape';

import { fetchPageRecord } from './pageRequests';
import { useLatestRecord } from './useLatestRecord';
import { type pageViewEvent, usePageViewEvent } from './usePageViewEvent';

/** The record of a page that asks when it opens, and not again on a return. After a failure there is none. */
export function useRecordOnce<T extends { analyticsData?: Shaped<typeof pageViewEvent> }>(
  url: string,
  shape: Shape<T>,
) {
  const [{ record, isLoading }, { load }] = useLatestRecord(() => fetchPageRecord(url, shape));
  const reload = () => load({ keepsRecord: false });
  const open = useEffectEvent(reload);
  useEffect(() => void open(), []);
  usePageViewEvent(record?.analyticsData);
  return { record, isLoading, reload };
}
