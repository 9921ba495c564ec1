import type { IWidgetNode, PageActions, PageContext } from '../types';
import { ScreenProvider } from './ScreenContext';
import { useActionsMapper } from './standard-actions';
import { WidgetMap } from './WidgetMap';

interface IWidgetColumnProps {
  pageData?: readonly (IWidgetNode | null)[];
  /** The page's own actions. They win over the standard ones. */
  additionalActions?: PageActions;
  context?: PageContext;
  fromScreen?: string;
}

/** Widgets one below the other, for a screen that scrolls already, or for a widget that holds a page. */
export function WidgetColumn({ pageData, additionalActions, context = {}, fromScreen }: IWidgetColumnProps) {
  const actions = { ...useActionsMapper(), ...additionalActions };
  return (
    <ScreenProvider value={{ context, actions }}>
      <WidgetMap widgets={pageData} fromScreen={fromScreen} />
    </ScreenProvider>
  );
}
