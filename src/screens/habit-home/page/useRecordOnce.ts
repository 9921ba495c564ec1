import { useEffect, useEffectEvent } from 'react';

import type { Shape, Shaped } from '@/core/shape';

import { fetchPageRecord } from './pageRequests';
import { useLatestRecord } from './useLatestRecord';
import { type pageViewEvent, usePageViewEvent } from './usePageViewEvent';

/** The record of a page that asks when it opens, and not again on a return. */
export function useRecordOnce<T extends { analyticsData?: Shaped<typeof pageViewEvent> }>(
  url: string,
  shape: Shape<T>,
) {
  const [{ record, isLoading }, { load }] = useLatestRecord(() => fetchPageRecord(url, shape));
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);
  usePageViewEvent(record?.analyticsData);
  return { record, isLoading, reload: load };
}
