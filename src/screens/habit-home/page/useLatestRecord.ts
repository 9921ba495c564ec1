import { useEffect, useRef, useState } from 'react';

import { nextMoment } from '@/core/answers';
import { whenCustomerLeaves } from '@/session/customer';

interface ILoadState<T> {
  /** Of the last load that succeeded. */
  record?: T;
  /** When that was asked for. */
  askedAt: number;
  askedOn?: string;
  /** A load that hasn't begun yet counts, too. */
  isLoading: boolean;
  /** Also while a quiet load is under way. */
  isFetching?: boolean;
  /** Of the last load. */
  apiError?: Error;
}

const today = () => new Date().toDateString();

const NOT_BEGUN = { askedAt: 0, isLoading: true };

/**
 * The record of a habit page, which is asked for anew each time and never shared. Only the latest load counts.
 * `first` is one that the page has from the start.
 */
export function useLatestRecord<T>(request: () => Promise<T | undefined>, first?: T) {
  const [state, setState] = useState<ILoadState<T>>(() =>
    first ? { record: first, askedAt: 0, askedOn: today(), isLoading: false } : NOT_BEGUN,
  );
  const latest = useRef(0);

  /** Never rejects: it returns its failure. A quiet load leaves a page as it shows until the new record is there. */
  async function load({ keepsRecord = true, isQuiet = false } = {}): Promise<Error | undefined> {
    const turn = ++latest.current;
    const asked = { askedAt: nextMoment(), askedOn: today() };
    setState((before) => ({
      ...(keepsRecord && before.record ? { ...before, isLoading: !isQuiet } : NOT_BEGUN),
      isFetching: true,
    }));
    try {
      const record = await request();
      if (turn === latest.current) setState({ record, ...asked, isLoading: false });
      return undefined;
    } catch (error) {
      const apiError = error instanceof Error ? error : new Error();
      if (turn !== latest.current) return undefined;
      setState((before) => ({ ...before, isLoading: false, isFetching: false, apiError }));
      return apiError;
    }
  }

  /** For a record that came another way. */
  function take(record: T): void {
    latest.current += 1;
    setState({ record, askedAt: nextMoment(), askedOn: today(), isLoading: false });
  }

  const [forget] = useState(() => () => {
    latest.current += 1;
    setState(NOT_BEGUN);
  });
  useEffect(() => whenCustomerLeaves(forget), [forget]);

  return [
    { ...state, isOfToday: () => state.askedOn === today() },
    { load, take },
  ] as const;
}
