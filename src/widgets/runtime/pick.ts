import { pickBy } from 'es-toolkit';

import type { IWidgetNeeds, PageActions, PageContext } from '../types';

/** The page actions that a widget names, as far as the page has them. */
export const pickActions = (view: IWidgetNeeds, actions: PageActions): PageActions =>
  pickBy(actions, (action, name) => Boolean(action) && (view.mapAllActions || view.actions?.includes(name) || false));

/** The context values that a widget names. Of the empty ones only "no" is passed on: the rest count as not there. */
export const pickContext = (view: IWidgetNeeds, context: PageContext): PageContext =>
  pickBy(
    context,
    (value, name) =>
      (Boolean(value) || value === false) && (view.mapAllContext || view.context?.includes(name) || false),
  );
