import { useState } from 'react';
import { FlatList, type ListRenderItem, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SlideCell } from '@/lumo/src/components/common/PaginatedSlider/SlideCell';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface ICarouselProps<Item> {
  data: readonly Item[];
  renderItem: ListRenderItem<Item>;
  showPaginationDots?: boolean;
}

interface IPaginationDotProps {
  isActive: boolean;
  activeStyle: StyleProp<ViewStyle>;
  inactiveStyle: StyleProp<ViewStyle>;
}

interface IVisibleTile {
  index?: number | null;
}

const WHOLLY_IN_VIEW = { itemVisiblePercentThreshold: 100 };

/** The last tile in view, so that the last dot can be reached; at the start, the first. */
export const activePosition = (visible: readonly IVisibleTile[], current: number): number =>
  visible[0]?.index === 0 ? 0 : (visible.at(-1)?.index ?? current);

const PaginationDot = ({ isActive, activeStyle, inactiveStyle }: IPaginationDotProps) => (
  <View testID="paginationDot" style={isActive ? activeStyle : inactiveStyle} />
);

export function Carousel<Item extends { id?: string }>({ data, renderItem, showPaginationDots }: ICarouselProps<Item>) {
  const styles = useThemedStyleSheet(generateStyles);
  const [active, setActive] = useState(0);
  // A list refuses another handler while it is shown.
  const [onViewableItemsChanged] = useState(
    () => (change: { viewableItems: readonly IVisibleTile[] }) =>
      setActive((current) => activePosition(change.viewableItems, current)),
  );
  return (
    <View style={styles.strip}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tiles}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        viewabilityConfig={WHOLLY_IN_VIEW}
        onViewableItemsChanged={onViewableItemsChanged}
        CellRendererComponent={SlideCell}
        data={data}
        keyExtractor={({ id = 'undef' }, index) => `${id}-${index}`}
        renderItem={renderItem}
      />
      {showPaginationDots && data.length > 1 && (
        <View style={styles.dots}>
          {data.map((_, index) => (
            <PaginationDot
              key={index}
              isActive={index === active}
              activeStyle={styles.activeDot}
              inactiveStyle={styles.dot}
            />
          ))}
        </View>
      )}
    </View>
  );
}

function generateStyles({ DLS: { COLOR, SIZE } }: ITheme) {
  const dot = { height: SIZE[0.5], marginHorizontal: SIZE[0.5], borderRadius: SIZE[0.5] };
  return StyleSheet.create({
    strip: { paddingVertical: SIZE[2] },
    tiles: { paddingLeft: SIZE[2] },
    dots: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: SIZE[3],
      paddingVertical: SIZE[2],
      paddingHorizontal: SIZE[0.5],
    },
    dot: { ...dot, width: SIZE[0.5], backgroundColor: COLOR.TEXT.DISABLED_TEXT },
    activeDot: { ...dot, width: SIZE[1], backgroundColor: COLOR.TEXT.BRAND_TEXT },
  });
}
