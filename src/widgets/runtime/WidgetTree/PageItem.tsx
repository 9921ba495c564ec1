import type { RefObject } from 'react';
import { type FlatList, type LayoutChangeEvent, View } from 'react-native';

import { textOf } from '@/lumo/src/utils/serverData';
import { useFocusNudgeStore } from '@/stores/overlays';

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

  function reportLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
    if (!layout) return;
    useFocusNudgeStore.getState().setElementsToBeFocused(flowName, {
      elementRef: list,
      type: 'list',
      autoPlay: true,
      itemData: { index, height: layout.height, width: layout.width },
    });
  }
  return (
    <View onLayout={flowName ? reportLayout : undefined}>
      <WidgetMap widgets={[node]} index={index} fromScreen={fromScreen} />
    </View>
  );
}
