import { useCallback, useEffect, useRef, useState } from 'react';

import { nextMoment } from '@/core/answers';
import { whenCustomerLeaves } from '@/session/customer';

import type { IFailedCall } from './consultFailures';

export type Asked<Data> = { kind: 'answered'; data: Data | undefined } | IFailedCall;

/**
 * Keeps the answer to the question that was asked last, also across a failure, until the customer leaves.
 * `ask` and `forget` keep their identity: owners run what is built on them from effects.
 */
export function useLatestAnswer<Data>() {
  const [{ data, askedAt }, setLatest] = useState<{ data?: Data; askedAt: number }>({ askedAt: 0 });
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const lastCall = useRef(0);

  const forget = useCallback(() => setLatest({ askedAt: 0 }), []);
  useEffect(() => whenCustomerLeaves(forget), [forget]);

  const ask = useCallback(async (request: Promise<Data | undefined>, onFailure: (error: unknown) => IFailedCall) => {
    lastCall.current += 1;
    const call = lastCall.current;
    const askedAt = nextMoment();
    setIsLoading(true);
    const asked = await request.then((found): Asked<Data> => ({ kind: 'answered', data: found }), onFailure);
    if (call === lastCall.current) {
      if (asked.kind === 'answered') setLatest({ data: asked.data, askedAt });
      setHasFailed(asked.kind === 'failed');
      setIsLoading(false);
    }
    return asked;
  }, []);

  return { data, askedAt, isLoading, hasFailed, ask, forget };
}
