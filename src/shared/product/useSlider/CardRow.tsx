import type { ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { getSliderStyles } from './sliderStyles';
import { useSlider } from './useSlider';

interface ICardRowProps<Card> {
  isFullWidth?: boolean;
  noOfSlidesInView?: number;
  widthMultipier?: number;
  sliderData?: readonly Card[];
  renderCard: (card: Card, index: number) => ReactElement;
  /** The gesture handler's list, for a row that has to scroll inside a view that gestures drive. */
  List?: typeof FlatList<Card>;
}

/** Cards side by side, in a row that comes to rest at the beginning of one. */
export function CardRow<Card extends object>(props: ICardRowProps<Card>) {
  const { isFullWidth, noOfSlidesInView, widthMultipier, sliderData, renderCard, List = FlatList<Card> } = props;
  const [{ slideWidth, filteredData }, { onScroll, keyExtractor }] = useSlider(
    noOfSlidesInView,
    widthMultipier,
    sliderData,
  );
  const { length } = filteredData;
  const { DIMENSION } = useTheme();
  const styles = useThemedStyleSheet(getSliderStyles, { isFullWidth, length, slideWidth });
  return (
    <View style={styles.container}>
      <List
        horizontal
        data={filteredData}
        keyExtractor={keyExtractor}
        renderItem={({ item, index }) => (
          <View style={[styles.slideContainer, index === length - 1 && styles.lastSlide]}>
            {renderCard(item, index)}
          </View>
        )}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        // The others follow by themselves, once these can be seen.
        initialNumToRender={Math.ceil(DIMENSION.window.width / slideWidth)}
        maxToRenderPerBatch={5}
        windowSize={16}
        snapToInterval={slideWidth}
        snapToAlignment="start"
        snapToEnd
      />
    </View>
  );
}
