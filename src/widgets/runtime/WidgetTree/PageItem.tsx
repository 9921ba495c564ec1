import { type RefObject, useEffect, useRef } from 'react';
import { type FlatList, type LayoutChangeEvent, View } from 'react-native';

import { textOf } from '@/lumo/src/utils/serverData';
import { type IFocusElement, useFocusNudgeStore } from '@/stores/overlays';

import type { IWidgetNode } from '../../types';
import { WidgetMap } from '../WidgetMap';

interface IPageItemProps {
  node: IWidgetNode;
  index: number;
  fromScreen?: string;
  /** The list that can scroll to it, if there is one. */
  list: RefObject<FlatList | null>;
}

/** A widget of a page, and where it stands for the focus nudge that leads to it. */
export function PageItem({ node, index, fromScreen, list }: IPageItemProps) {
  const flowName = textOf(node.focusNudgeFlowName);
  const reports = useRef<IFocusElement[]>([]);
  useEffect(() => {
    const reported = reports.current;
    return () => useFocusNudgeStore.getState().removeElements(flowName, reported.splice(0));
  }, [flowName]);

  function reportLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    // Of a widget that draws nothing there is nothing to show.
    if (!layout?.height) return;
    // A tab that comes back into view is laid out anew.
    const known = reports.current.at(-1)?.itemData;
    if (known?.height === layout.height && known.width === layout.width) return;
    const element: IFocusElement = {
      elementRef: list,
      type: 'list',
      autoPlay: true,
      itemData: { index, height: layout.height, width: layout.width },
    };
    reports.current.push(element);
    useFocusNudgeStore.getState().setElementsToBeFocused(flowName, element);
  }
  return (
    <View onLayout={flowName ? reportLayout : undefined}>
      <WidgetMap widgets={[node]} index={index} fromScreen={fromScreen} />
    </View>
  );
}

/** In a list a widget has its cell around it, and needs another view only to report where it stands. */
export function ListedPageItem(item: IPageItemProps) {
  const { node, index, fromScreen } = item;
  if (node.focusNudgeFlowName) return <PageItem {...item} />;
  return <WidgetMap widgets={[node]} index={index} fromScreen={fromScreen} />;
}
