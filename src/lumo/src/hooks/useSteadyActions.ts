import { mapValues } from 'es-toolkit';
import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The same functions for good, which do what the latest `actions` do. For the rows of a list: those that haven't
 * changed needn't be drawn anew because the list has.
 */
export function useSteadyActions<Actions extends object>(actions: Actions): Actions {
  const latest = useRef(actions);
  useLayoutEffect(() => {
    latest.current = actions;
  });
  const [steady] = useState(() =>
    mapValues(
      actions,
      (_, name) =>
        (...words: unknown[]) =>
          (latest.current[name] as (...given: unknown[]) => unknown)(...words),
    ),
  );
  return steady as Actions;
}
