import { pickBy } from 'es-toolkit';
import { useInsertionEffect, useMemo, useRef } from 'react';

import { useSteadyRecord } from './useSteadyRecord';

type Action = (...words: unknown[]) => unknown;

/**
 * A page or a list makes its actions anew whenever it draws. These stay the same and run the latest, so that no widget
 * and no row draws again for having one.
 */
export function useSteadyActions<Actions extends object>(actions: Actions): Actions {
  const latest = useRef(actions);
  useInsertionEffect(() => {
    latest.current = actions;
  });
  const names = useSteadyRecord(Object.keys(pickBy(actions, Boolean)));
  return useMemo(() => {
    const steady =
      (name: string): Action =>
      (...words) =>
        (latest.current as Readonly<Record<string, Action | undefined>>)[name]?.(...words);
    return Object.fromEntries(names.map((name) => [name, steady(name)])) as Actions;
  }, [names]);
}
