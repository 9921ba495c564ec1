/*
 * Loads one page's record on mount and passes the result on to two hooks, one that renews it later
 * and one that reports its view event.
 */
import { useEffect, useEffectEvent } from 'react';

import type { Shape, Shaped } from '@/core/shape';

import { fetchPageRecord } from './pageRequests';
import { useLatestRecord } from './useLatestRecord';
import { type pageViewEvent, usePageViewEvent } from './usePageViewEvent';
import { useRenewedPage } from './useRenewedPage';

/** The record of a page that asks when it opens. */
export function useRecordOnce<T extends { analyticsData?: Shaped<typeof pageViewEvent> }>(
  url: string,
  shape: Shape<T>,
) {
  const [page, { load }] = useLatestRecord(() => fetchPageRecord(url, shape));
  useRenewedPage(page, load);
  const open = useEffectEvent(load);
  // `void` drops the promise, which React would otherwise be handed as the effect's cleanup.
  useEffect(() => void open(), []);
  usePageViewEvent(page.record?.analyticsData);
  return [page, load] as const;
}
