import { mapValues } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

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

const runsOf = (fetches: Readonly<Record<string, Fetch>>) =>
  mapValues(fetches, (fetch): IRun => ({ fetch, outcome: 'running' }));

/** The fetches of one visit. All start as soon as `isDue`, and anew after a lapsed login, which takes along what they brought. */
export function useVisitFetches(fetches: Readonly<Record<string, Fetch>>, isDue: boolean) {
  const [runs, setRuns] = useState(() => runsOf(fetches));
  const [wasDue, setWasDue] = useState(isDue);
  if (wasDue !== isDue) {
    setWasDue(isDue);
    setRuns(runsOf(fetches));
  }

  function follow(name: string, run: IRun): void {
    void run.fetch().then((isHad) => {
      const ended: IRun = { ...run, outcome: isHad === false ? 'failed' : 'done' };
      // A later run of the same name has the last word.
      return setRuns((all) => (all[name] === run ? { ...all, [name]: ended } : all));
    });
  }

  const begin = useEffectEvent(() => {
    for (const [name, run] of Object.entries(runs)) follow(name, run);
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

  const outcomeOf = (name: string): Outcome | undefined => runs[name]?.outcome;
  return { outcome: overall(Object.values(runs)), outcomeOf, start, retry };
}
