import { useSteadyRecord } from '@/lumo/src/hooks';

import type { IWidgetNeeds, PageActions, PageContext } from '../types';
import { pickActions, pickContext } from './pick';
import { useScreenContext } from './ScreenContext';

export interface IDeclared {
  actions: PageActions;
  dynamicState: PageContext;
}

/**
 * Takes of the page what a view declares, be it a widget or the card of a list. Both records stay the same for as long as
 * their values do. `place` is what the view learns without asking: where on the page it stands.
 */
export function useDeclared(view: IWidgetNeeds | null, place?: PageContext): IDeclared {
  const { actions, context } = useScreenContext();
  return {
    actions: useSteadyRecord(pickActions(view ?? {}, actions)),
    dynamicState: useSteadyRecord({ ...place, ...pickContext(view ?? {}, context) }),
  };
}
