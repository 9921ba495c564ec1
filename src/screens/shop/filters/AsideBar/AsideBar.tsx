/*
 * Shows a scrolling strip of labelled pictures, upright or lying, in which items can be marked as
 * selected. The bar keeps no selection of its own: it compares each item with `state`, and a press
 * is only reported through `onClick`, so the mark moves when the caller passes new state. A new
 * list takes the strip back to its start.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { FEEDBACK_STYLES, handleFeedback } from '@/platform/haptics';

import { type asideBarStyles, generateStyles } from './AsideBar.styles';

export interface IAsideBarItem {
  /** An item without one isn't shown. */
  label?: string;
  icon?: string;
  /**
   * Marks the item whatever `selectedItem` says, so more than one can be marked.
   */
  isSelected?: boolean;
}

export interface IAsideBarProps<Item extends IAsideBarItem> {
  state?: {
    list?: readonly Item[];
    /** The field that tells the items apart, and what the selected one holds in it. */
    compareKey?: keyof Item;
    selectedItem?: string;
    isHorizontal?: boolean;
    styles?: Shaped<typeof asideBarStyles>;
  };
  actions?: {
    onClick?: (item: Item, index: number) => void;
    /** Without an argument when a drag begins, with false when it ends. */
    onScroll?: (isDragging?: false) => void;
  };
}

/** Categories as pictures with their names, at the side of their products. */
export function AsideBar<Item extends IAsideBarItem>({ state = {}, actions }: IAsideBarProps<Item>) {
  const { list, compareKey, selectedItem = '', isHorizontal = false, styles: callers } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const bar = useRef<ScrollViewInstance>(null);
  // Runs for a new array, even one with equal contents, so a caller that wants the bar to stay
  // where it is must keep the same array between renders.
  useEffect(() => {
    if (list) bar.current?.scrollTo({ x: 0, y: 0, animated: false });
  }, [list]);

  // Comes after the hooks, which have to run on every render in the same order.
  if (!list?.length) return null;
  return (
    <ScrollView
      ref={bar}
      horizontal={isHorizontal}
      role="tablist"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={[styles.bar, isHorizontal ? styles.horizontal : styles.vertical, callers?.outerContainerStyles]}
      contentContainerStyle={[styles.items, callers?.innerContainerStyles]}
      onScrollBeginDrag={() => actions?.onScroll?.()}
      onScrollEndDrag={() => actions?.onScroll?.(false)}
    >
      {list.map((item, index) => {
        // Skipped here and not filtered out beforehand, so that `index` stays the place in the
        // caller's list: in a list whose first item has no label, the second is still reported as
        // 1.
        if (!item.label) return null;
        const identity = compareKey && item[compareKey];
        // The comparison is strict, so a number in the field never matches the string in
        // `selectedItem`. Without a `compareKey` the identity is undefined and only `isSelected`
        // counts.
        const isSelected = !!item.isSelected || identity === selectedItem;
        return (
          <CustomPressable
            key={String(identity ?? index)}
            accessibilityRole="tab"
            accessibilityLabel={item.label}
            aria-selected={isSelected}
            style={[styles.item, callers?.itemContainerStyles]}
            onPress={() => {
              handleFeedback({ type: FEEDBACK_STYLES.RIGID });
              actions?.onClick?.(item, index);
            }}
          >
            <View style={[styles.box, !!item.icon && styles.filledBox, isSelected && styles.selectedBox]}>
              <OptimizedImage source={{ uri: item.icon }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
            </View>
            <Typography
              variant={isSelected ? 'tag-bold' : 'tag-regular'}
              numberOfLines={2}
              style={[styles.label, isSelected && styles.selectedLabel, callers?.textStyles]}
            >
              {item.label}
            </Typography>
          </CustomPressable>
        );
      })}
    </ScrollView>
  );
}
