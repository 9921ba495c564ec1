import type { RefObject } from 'react';
import { type FlatList, type LayoutChangeEvent, View } from 'react-native';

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
  const { focusNudgeFlowName } = node;

  function reportLayout({ nativeEvent }: LayoutChangeEvent): void {
    if (!focusNudgeFlowName || !nativeEvent.layout) return;
    const { height, width } = nativeEvent.layout;
    useFocusNudgeStore.getState().setElementsToBeFocused(focusNudgeFlowName, {
      elementRef: list,
      type: 'list',
      autoPlay: true,
      itemData: { index, height, width },
    });
  }
  return (
    <View onLayout={focusNudgeFlowName ? reportLayout : undefined}>
      <WidgetMap widgets={[node]} index={index} fromScreen={fromScreen} />
    </View>
  );
}
