import { ScrollView, StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { createContainer } from '@/shared/product/createContainer';
import { getSliderStyles, sliderOf, useSlider } from '@/shared/product/useSlider';

import { FBTProductCard } from './FBTProductCard';
import { fbtProductCard } from './shape';

export const fbtSlider = sliderOf(fbtProductCard);

/** The row of what is frequently bought together with the product. */
export const FBTProductCardsContainer = createContainer(
  {
    identifier: 'FBT_PRODUCT_CARD',
    data: fbtSlider,
    context: ['productCardConfig', 'isDiscontinuedProduct'],
    actions: ['onAddToCart', 'onProductCardClick'],
  },
  function FBTProductCards({ data, dynamicState, actions, sectionData: { from } }) {
    const { isFullWidth, noOfSlidesInView, widthMultipier, sliderData } = data;
    const [{ slideWidth, filteredData }, { keyExtractor }] = useSlider(noOfSlidesInView, widthMultipier, sliderData);
    const { length } = filteredData;
    const styles = useThemedStyleSheet(getSliderStyles, { isFullWidth, length, slideWidth });
    const cardState = {
      source: dynamicState.isDiscontinuedProduct ? 'Discontinued PDP' : from,
      sectionName: from,
      productCardConfig: dynamicState.productCardConfig,
    };
    return (
      <View style={styles.container}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {filteredData.map((card, index) => (
            <View
              key={keyExtractor(card, index)}
              style={[styles.slideContainer, asWideAsItsCard, index === length - 1 && styles.lastSlide]}
            >
              <FBTProductCard {...card} dynamicState={cardState} actions={actions} />
            </View>
          ))}
        </ScrollView>
      </View>
    );
  },
);

const { asWideAsItsCard } = StyleSheet.create({ asWideAsItsCard: { width: 'auto' } });
