import { type ReactNode, useState } from 'react';

import { combineComponents } from './combineComponents';
import { getContexts } from './mounts';

/** The features' contexts, around everything that navigation shows. */
export function AppContextProvider({ children }: { children?: ReactNode }) {
  const [Contexts] = useState(() => combineComponents(...getContexts()));
  return <Contexts>{children}</Contexts>;
}
