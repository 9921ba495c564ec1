import type { ReactNode, Ref } from 'react';
import { FlatList, type FlatListProps, Platform, View } from 'react-native';

import { SlideCell } from './SlideCell';

/** A browser cuts the lower border off a card whose height is no whole number. */
const EDGE = Platform.OS === 'web' ? 1 : 0;

export interface IPaginatedSliderProps<Item> extends Omit<FlatListProps<Item>, 'renderItem' | 'horizontal'> {
  ref?: Ref<FlatList<Item>>;
  renderItem: (slide: { item: Item; index: number }) => ReactNode;
  slideWidth: number;
  spacing: number;
  /** Keeps the space between slides also at both ends of the row. */
  hasSpaceAround?: boolean;
}

/** Slides side by side. However far one swipes, the row comes to rest at the beginning of a slide. */
export function PaginatedSlider<Item>(props: IPaginatedSliderProps<Item>) {
  const { data, renderItem, slideWidth, spacing, hasSpaceAround = false, ...list } = props;
  const last = (data?.length ?? 0) - 1;
  const space = (index: number) =>
    hasSpaceAround
      ? { marginStart: spacing, marginEnd: index === last ? spacing : 0 }
      : { marginEnd: index === last ? 0 : spacing };
  return (
    <FlatList
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={slideWidth + spacing}
      // Browsers know no interval, but stop at each slide.
      pagingEnabled={Platform.OS === 'web'}
      CellRendererComponent={SlideCell}
      {...list}
      horizontal
      data={data}
      renderItem={({ item, index }) => (
        <View style={[{ width: slideWidth, paddingBottom: EDGE }, space(index)]}>{renderItem({ item, index })}</View>
      )}
    />
  );
}
