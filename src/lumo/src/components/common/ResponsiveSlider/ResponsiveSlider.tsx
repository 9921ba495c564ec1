import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { useTheme } from '../../../theme';
import ResponsiveContainer, { getNoOfVisibleViewsFromBreakpoint } from '../ResponsiveContainer';
import { generateStyles, type ISliderConfig } from './ResponsiveSlider.styles';

export interface IResponsiveSliderProps<Item> extends Omit<FlatListProps<Item>, 'horizontal' | 'onScroll'> {
  sliderConfig: ISliderConfig;
  /** Width of a card, where the window has room for it. */
  fixedWidth?: number;
  /** Of a row that spans the page: its distance from the sides. Its cards needn't wait until the row is measured. */
  pageMargin?: number;
}

/** Cards in a row that scrolls sideways, as many in view as suit the window. Takes what the platform's list takes. */
export function ResponsiveSlider<Item>(props: IResponsiveSliderProps<Item>) {
  const { sliderConfig, data, renderItem, fixedWidth, pageMargin, ...rest } = props;
  const windowWidth = useTheme().DIMENSION.window.width;
  const [containerWidth, setContainerWidth] = useState(pageMargin === undefined ? 0 : windowWidth - 2 * pageMargin);
  const list = useRef<FlatList<Item>>(null);
  const scrollOffset = useRef(0);
  const length = data?.length ?? 0;
  const visibleNoOfCards = getNoOfVisibleViewsFromBreakpoint(sliderConfig.visibleNoOfCards, windowWidth);
  const styles = useThemedStyleSheet(generateStyles, { visibleNoOfCards, sliderConfig, containerWidth, fixedWidth });

  // Some platforms leave the row where it was, beyond the last card.
  const returnToEnd = useEffectEvent(() => {
    const end = (length - visibleNoOfCards) * (containerWidth / visibleNoOfCards) + visibleNoOfCards * 16;
    if (scrollOffset.current > end) list.current?.scrollToOffset({ offset: Math.max(0, end), animated: true });
  });
  useEffect(() => {
    returnToEnd();
  }, [length]);

  if (!length || !renderItem) return null;
  return (
    <View
      style={styles.container}
      onLayout={({ nativeEvent }) => setContainerWidth((before) => nativeEvent.layout.width || before)}
    >
      {containerWidth > 0 && (
        <FlatList
          {...rest}
          key={visibleNoOfCards}
          ref={list}
          data={data}
          horizontal
          showsHorizontalScrollIndicator={false}
          onScroll={({ nativeEvent }) => {
            scrollOffset.current = nativeEvent.contentOffset.x;
          }}
          renderItem={(info) => (
            <View style={[styles.grid, info.index === length - 1 && { marginRight: 0 }]}>{renderItem(info)}</View>
          )}
        />
      )}
    </View>
  );
}

ResponsiveSlider.ResponsiveSliderContainer = ResponsiveContainer;
