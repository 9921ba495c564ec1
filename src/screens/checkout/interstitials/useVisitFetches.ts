import { mapValues } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { whenCustomerIsKnown } from '@/session/customer';

export type Outcome = 'running' | 'done' | 'failed';

/** Resolves to false when what it is to bring can't be had. */
type Fetch = () => Promise<boolean | void>;

interface IRun {
  fetch: Fetch;
  outcome: Outcome;
}

function overall(runs: readonly IRun[]): Outcome {
  if (runs.some(({ outcome }) => outcome === 'failed')) return 'failed';
  return runs.every(({ outcome }) => outcome === 'done') ? 'done' : 'running';
}

/** The fetches of one visit. Each starts once, as soon as `isDue`; only `start`, `retry` and a new login start one again. */
export function useVisitFetches(fetches: Readonly<Record<string, Fetch>>, isDue: boolean) {
  const [firstRuns] = useState(() => mapValues(fetches, (fetch): IRun => ({ fetch, outcome: 'running' })));
  const [runs, setRuns] = useState(firstRuns);

  function follow(name: string, run: IRun): void {
    void run.fetch().then((isHad) => {
      const ended: IRun = { ...run, outcome: isHad === false ? 'failed' : 'done' };
      // A later run of the same name has the last word.
      return setRuns((all) => (all[name] === run ? { ...all, [name]: ended } : all));
    });
  }

  const hasBegun = useRef(false);
  const begin = useEffectEvent(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    for (const [name, run] of Object.entries(firstRuns)) follow(name, run);
  });
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);

  function start(name: string, fetch: Fetch): void {
    const run: IRun = { fetch, outcome: 'running' };
    setRuns((all) => ({ ...all, [name]: run }));
    follow(name, run);
  }

  function retry(): void {
    for (const [name, { fetch, outcome }] of Object.entries(runs)) if (outcome === 'failed') start(name, fetch);
  }
  // A login that had lapsed fails them, too.
  const tryAgain = useEffectEvent(retry);
  useEffect(() => whenCustomerIsKnown(() => tryAgain()), []);

  const outcomeOf = (name: string): Outcome | undefined => runs[name]?.outcome;
  return { outcome: overall(Object.values(runs)), outcomeOf, start, retry };
}
