import { createContext, type ReactNode, use } from 'react';

import type { PageActions, PageContext } from '../types';

interface IScreenContext {
  context: PageContext;
  actions: PageActions;
}

/** What a page of the second form offers to all its widgets. */
export const ScreenContext = createContext<IScreenContext>({ context: {}, actions: {} });

export function ScreenProvider({ value, children }: { value: IScreenContext; children?: ReactNode }) {
  return <ScreenContext value={value}>{children}</ScreenContext>;
}

export const useScreenContext = (): IScreenContext => use(ScreenContext);
