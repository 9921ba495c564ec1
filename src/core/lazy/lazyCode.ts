import { useLayoutEffect, useState } from 'react';

import { logError } from '../errors/logError';

/** Code that a browser fetches, and a phone runs, only when it is first needed. */
export interface ILazyCode<Code> {
  /** Nothing until it has been loaded. */
  peek: () => Code | undefined;
  /** A failure is logged and gives nothing; the next call tries again. */
  load: () => Promise<Code | undefined>;
}

export function lazyCode<Code>(fetchCode: () => Promise<Code>): ILazyCode<Code> {
  let code: Code | undefined;
  let loading: Promise<Code | undefined> | undefined;
  async function fetchOrLog() {
    try {
      code = await fetchCode();
    } catch (error) {
      logError(error, { context: 'lazyCode' });
    }
    return code;
  }
  return {
    peek: () => code,
    load: () => (code ? Promise.resolve(code) : (loading ??= fetchOrLog().finally(() => (loading = undefined)))),
  };
}

/**
 * Gives the code as soon as it is there. `Suspense` would hold its fallback for 300 ms, also on a phone, which has all
 * its code at hand.
 */
export function useLazyCode<Code>(lazy: ILazyCode<Code>, isWanted = true) {
  const [{ code, hasFailed }, setOutcome] = useState(() => ({ code: lazy.peek(), hasFailed: false }));
  if (hasFailed && !isWanted) setOutcome({ code, hasFailed: false });

  const isDue = isWanted && !code && !hasFailed;
  useLayoutEffect(() => {
    if (isDue) void lazy.load().then((loaded) => setOutcome({ code: loaded, hasFailed: !loaded }));
  }, [isDue, lazy]);

  return { code, hasFailed, retry: () => setOutcome({ code, hasFailed: false }) };
}
