import { isPlainObject, omitBy, pickBy } from 'es-toolkit';
import { createContext, type ReactNode, use } from 'react';

import { useSteadyActions, useSteadyRecord } from '@/lumo/src/hooks';

import type { PageActions, PageContext } from '../types';

interface IScreenContext {
  context: PageContext;
  actions: PageActions;
}

/** What a page offers to all its widgets. */
export const ScreenContext = createContext<IScreenContext>({ context: {}, actions: {} });

/** Nobody below hears of a new record whose values are the old ones. */
export function ScreenProvider({ value, children }: { value: IScreenContext; children?: ReactNode }) {
  const context = useSteadyRecord(value.context);
  const single = useSteadyActions(omitBy(value.actions, isPlainObject));
  const actions = useSteadyRecord({ ...single, ...pickBy(value.actions, isPlainObject) });
  return <ScreenContext value={useSteadyRecord({ context, actions })}>{children}</ScreenContext>;
}

export const useScreenContext = (): IScreenContext => use(ScreenContext);
