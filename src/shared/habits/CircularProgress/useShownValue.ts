import { useState } from 'react';

/** Of what the page was loaded with and what has been counted since, the one that changed last. */
export function useShownValue(loaded: number, counted: number): number {
  const [last, setLast] = useState({ loaded, counted, shown: loaded });
  if (loaded !== last.loaded) setLast({ loaded, counted, shown: loaded });
  else if (counted !== last.counted) setLast({ loaded, counted, shown: counted });
  return last.shown;
}
