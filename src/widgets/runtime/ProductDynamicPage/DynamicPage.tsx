import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, View } from 'react-native';

import { textOf } from '@/lumo/src/utils/serverData';
import { distinctKeys } from '@/utils/distinctKeys';

import type { IWidgetContainerProps, IWidgetNode, IWidgetsPage, PageActions, PageContext } from '../../types';
import type { IWidgetTable } from '../../widgetTable';
import { ScreenProvider } from '../ScreenContext';
import { useActionsMapper } from '../standard-actions';
import { usePageScroll } from '../usePageScroll';
import { PageWidget } from './PageWidget';

export interface IDynamicPageProps {
  widgets?: IWidgetsPage['widgets'];
  widgetsData?: IWidgetsPage['widgetData'] | null;
  /** The page's own views. They win over the common ones. */
  pageWidgets?: IWidgetTable;
  page?: IWidgetContainerProps['page'];
  /** Places of the page's sections. */
  scrollMap?: Readonly<Record<string, number>>;
  /** The page's own actions. They win over the standard ones. */
  additionalActions?: PageActions;
  context?: PageContext;
  /** What lies over the page. */
  renderChildren?: (page: { handleScrollToASection: (section?: string | number) => void }) => ReactNode;
  /** Heights of the room above and below the widgets. */
  topSpace?: number;
  bottomSpace?: number;
}

const keysOf = (nodes: readonly (IWidgetNode | null)[]): string[] =>
  distinctKeys(nodes.map((node) => ({ id: textOf(node?.id) || textOf(node?.identifier) })));

const entryOf = (node: IWidgetNode | null, widgetsData: IDynamicPageProps['widgetsData']) =>
  widgetsData?.[textOf(node?.identifier) || textOf(node?.id)];

/** A page may hand over its top first: a widget further down is scrolled to when it has come. */
function useScrollWhenThere(count: number, scrollTo: (index: number) => void) {
  const awaited = useRef(-1);
  function scrollWhenThere(index: number): void {
    awaited.current = index >= count ? index : -1;
    scrollTo(index);
  }
  const catchUp = useEffectEvent(() => scrollWhenThere(awaited.current));
  useEffect(() => catchUp(), [count]);
  return scrollWhenThere;
}

/** A page whose widgets have their data in a record of its own. */
export function DynamicPage({
  widgets,
  widgetsData,
  pageWidgets,
  page,
  scrollMap,
  additionalActions,
  context = {},
  renderChildren,
  topSpace = 0,
  bottomSpace = 0,
}: IDynamicPageProps) {
  const standardActions = useActionsMapper();
  const { list, scrollTo, onScrollToIndexFailed } = usePageScroll();
  const nodes = Array.isArray(widgets) ? widgets : [];
  const keys = keysOf(nodes);
  const scrollWhenThere = useScrollWhenThere(nodes.length, scrollTo);
  const handleScrollToASection = (section: string | number = 0) => scrollWhenThere(scrollMap?.[section] ?? -1);
  const actions = { ...standardActions, ...additionalActions, handleScrollToASection };
  return (
    <ScreenProvider value={{ context, actions }}>
      <FlatList
        ref={list}
        data={nodes}
        keyExtractor={(_, position) => keys[position]!}
        renderItem={({ item, index }) => (
          <PageWidget
            node={item}
            entry={entryOf(item, widgetsData)}
            index={index}
            page={page}
            pageWidgets={pageWidgets}
          />
        )}
        initialNumToRender={10}
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets
        // Also for the sheets of its widgets: the first press on their buttons would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        onScrollToIndexFailed={onScrollToIndexFailed}
        ListHeaderComponent={<View style={{ height: topSpace }} />}
        ListFooterComponent={<View style={{ height: bottomSpace }} />}
      />
      {renderChildren?.({ handleScrollToASection })}
    </ScreenProvider>
  );
}

/** The widgets of such a page where another one, which scrolls already, holds it. */
export function DynamicColumn({
  widgets = [],
  widgetsData,
  pageWidgets,
  page,
}: Pick<IDynamicPageProps, 'widgets' | 'widgetsData' | 'pageWidgets' | 'page'>) {
  const keys = keysOf(widgets);
  return (
    <ScreenProvider value={{ context: {}, actions: useActionsMapper() }}>
      {widgets.map((node, index) => (
        <PageWidget
          key={keys[index]}
          node={node}
          entry={entryOf(node, widgetsData)}
          index={index}
          page={page}
          pageWidgets={pageWidgets}
        />
      ))}
    </ScreenProvider>
  );
}
