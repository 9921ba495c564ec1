import { pickBy } from 'es-toolkit';
import { useInsertionEffect, useMemo, useRef } from 'react';

import type { PageActions } from '../types';
import { useSteadyRecord } from './useSteadyRecord';

/**
 * A page makes its operations anew whenever it draws. These stay the same and run the latest, so that no widget draws
 * again for having one.
 */
export function useSteadyActions(actions: PageActions): PageActions {
  const latest = useRef(actions);
  useInsertionEffect(() => {
    latest.current = actions;
  });
  const names = useSteadyRecord(Object.keys(pickBy(actions, Boolean)));
  return useMemo(() => {
    const steady =
      (name: string) =>
      (...args: never[]) =>
        latest.current[name]?.(...args);
    return Object.fromEntries(names.map((name) => [name, steady(name)]));
  }, [names]);
}
