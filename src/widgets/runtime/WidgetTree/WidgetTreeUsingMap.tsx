/*
 * Draws page data as plain views, one PageItem for each record, with the context and actions
 * offered through ScreenProvider. Nothing here scrolls or waits to be drawn.
 */
import { noop } from 'es-toolkit';
import { useRef } from 'react';
import { View } from 'react-native';

import { recordsOf } from '@/lumo/src/utils/serverData';

import { ScreenProvider } from '../ScreenContext';
import { useActionsMapper } from '../standard-actions';
import { PageItem } from './PageItem';
import type { IWidgetTreeProps } from './WidgetTree';

type Props = Pick<IWidgetTreeProps, 'pageData' | 'additionalActions' | 'context' | 'fromScreen' | 'scrollMap'>;

/** The same page for a place that scrolls already: all its widgets at once. */
export function WidgetTreeUsingMap({ pageData, additionalActions, context = {}, fromScreen }: Props) {
  const standardActions = useActionsMapper();
  // Stays null, so a focus nudge step reports its place without a list to scroll.
  const noList = useRef(null);
  // Widgets that declare the scroll action still get a function to call, which does nothing here.
  const actions = { ...standardActions, ...additionalActions, handleScrollToASection: noop };
  return (
    <ScreenProvider value={{ context, actions }}>
      <View>
        {recordsOf(pageData).map((node, index) => (
          <PageItem key={index} node={node} index={index} fromScreen={fromScreen} list={noList} />
        ))}
      </View>
    </ScreenProvider>
  );
}
