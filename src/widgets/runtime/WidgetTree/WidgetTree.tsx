/*
 * Turns page data into the rows of a FlatList and offers the context and actions to the widgets
 * through ScreenProvider, so rows don't pass them on. `usePageScroll` owns the list's ref: it
 * scrolls on request and hears from the list when a row can't be reached yet. The same ref goes to
 * each row, which may report it for a focus nudge.
 */
import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';

import { recordsOf } from '@/lumo/src/utils/serverData';
import { distinctKeys } from '@/utils/distinctKeys';

import type { IWidgetNode, PageActions, PageContext } from '../../types';
import { ScreenProvider } from '../ScreenContext';
import { useActionsMapper } from '../standard-actions';
import { usePageScroll } from '../usePageScroll';
import { type BottomMarginSize, Footer } from './Footer';
import { getKeyForWidgetTree } from './getKeyForWidgetTree';
import { PageCell } from './PageCell';
import { ListedPageItem } from './PageItem';

type ScrollMap = Readonly<Record<string, number>>;

export interface IWidgetTreeProps {
  pageData?: readonly (IWidgetNode | null)[] | null;
  /** The page's own actions. They win over the standard ones. */
  additionalActions?: PageActions;
  context?: PageContext;
  fromScreen?: string;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** What lies over the page. */
  renderChildren?: (page: { handleScrollToASection: (section?: string | number) => void }) => ReactNode;
  /** Places of the page's sections. */
  scrollMap?: ScrollMap;
  bottomMarginSize?: BottomMarginSize;
}

/** A page of widgets, which scrolls. */
export function WidgetTree({
  pageData,
  additionalActions,
  context = {},
  fromScreen,
  refreshing = false,
  onRefresh = noop,
  renderChildren,
  scrollMap,
  bottomMarginSize,
}: IWidgetTreeProps) {
  const standardActions = useActionsMapper();
  const { list, scrollTo, onScrollToIndexFailed } = usePageScroll();
  // With `{ care: 2 }`, "care" scrolls to 2. An unknown section, or a page without a map, scrolls
  // to 0.
  const handleScrollToASection = (section: string | number = 0) => scrollTo(scrollMap?.[section] ?? 0);
  // Later entries win: the page's actions replace standard ones of the same name, but neither can
  // replace the scroll function.
  const actions = { ...standardActions, ...additionalActions, handleScrollToASection };
  const nodes = recordsOf(pageData);
  // Made for all nodes together, since two of them may share an identifier and a list needs
  // distinct keys. Keys and rows count positions in the same `nodes`.
  const keys = distinctKeys(nodes.map((node, position) => ({ id: getKeyForWidgetTree(node, position) })));
  // `renderChildren` is called beside the list, so its result doesn't scroll along, but inside the
  // provider, so it can read the screen context.
  return (
    <ScreenProvider value={{ context, actions }}>
      <FlatList
        ref={list}
        data={nodes}
        keyExtractor={(_, position) => keys[position]!}
        renderItem={({ item, index }) => (
          <ListedPageItem node={item} index={index} fromScreen={fromScreen} list={list} />
        )}
        CellRendererComponent={PageCell}
        initialNumToRender={5}
        removeClippedSubviews={false}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        refreshing={refreshing}
        onRefresh={onRefresh}
        onScrollToIndexFailed={onScrollToIndexFailed}
        ListFooterComponent={<Footer size={bottomMarginSize} />}
      />
      {renderChildren?.({ handleScrollToASection })}
    </ScreenProvider>
  );
}
