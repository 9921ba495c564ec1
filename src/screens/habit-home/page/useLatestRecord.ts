import { useEffect, useRef, useState } from 'react';

import { nextMoment } from '@/core/answers';
import { whenCustomerLeaves } from '@/session/customer';

interface ILoadState<T> {
  /** Of the last load that succeeded. */
  record?: T;
  /** When that was asked for. */
  askedAt: number;
  askedOn?: string;
  /** The customer has waited for it, behind a skeleton. */
  isAwaited?: boolean;
  /** The customer waits for a load. One that hasn't begun yet counts, too. */
  isLoading: boolean;
  /** Also while a quiet load is under way. */
  isFetching?: boolean;
  /** Of the last load, where it has ended the page. */
  apiError?: Error;
}

interface ILoadOptions {
  /** What the app looks up by itself: the page stays as it is, also after a failure. */
  isQuiet?: boolean;
  /** False when the page that was there comes back after a failure. */
  endsPage?: boolean;
  /** False when that page mustn't be seen again, be it for a moment. */
  keepsRecord?: boolean;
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

  /** Never rejects. A quiet load that takes the place of one that is waited for is waited for, too. */
  async function load({ isQuiet = false, endsPage = true, keepsRecord = true }: ILoadOptions = {}): Promise<void> {
    // An error page stands until the customer has left it.
    if (isQuiet && !state.record && !state.isLoading) return;
    const turn = ++latest.current;
    const asked = { askedAt: nextMoment(), askedOn: today() };
    setState((before) => {
      const page = keepsRecord ? before : NOT_BEGUN;
      return { ...page, isLoading: page.isLoading || !isQuiet, isFetching: true, apiError: undefined };
    });
    try {
      const record = await request();
      if (turn !== latest.current) return;
      setState(({ isLoading: isAwaited }) => ({ record, ...asked, isAwaited, isLoading: false }));
    } catch (error) {
      if (turn !== latest.current) return;
      const apiError = error instanceof Error ? error : new Error();
      setState((before) =>
        before.isLoading && (endsPage || !before.record)
          ? { askedAt: 0, isLoading: false, apiError }
          : { ...before, isLoading: false, isFetching: false },
      );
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
