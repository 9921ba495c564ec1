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
  const { record, askedAt, isLoading } = page;
  useRenewedPage(page, load);
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);
  usePageViewEvent(record?.analyticsData);
  return { record, askedAt, isLoading, reload: load };
}
