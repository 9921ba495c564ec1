import { ScrollView, StyleSheet, View } from 'react-native';

import { record, text } from '@/core/shape';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { getSliderStyles, sliderOf, useSlider } from '@/shared/product/useSlider';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { FBTProductCard } from './FBTProductCard';
import { fbtProductCard } from './shape';

const fbtRow = record({ ...sliderOf(fbtProductCard).fields, sectionData: record({ from: text }) });

/** The row of what is frequently bought together with the product. */
export const FBTProductCardsContainer = behindShape(fbtRow, FBTProductCards);

type Props = WidgetProps<typeof fbtRow, IProductPageActions, IProductPageContext>;

function FBTProductCards({ sectionData, dynamicState, actions, ...row }: Props) {
  const { isFullWidth, noOfSlidesInView, widthMultipier, sliderData } = row;
  const [{ slideWidth, filteredData }, { keyExtractor }] = useSlider(noOfSlidesInView, widthMultipier, sliderData);
  const { length } = filteredData;
  const styles = useThemedStyleSheet(getSliderStyles, { isFullWidth, length, slideWidth });
  const from = sectionData?.from;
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
}

FBTProductCards.context = ['productCardConfig', 'isDiscontinuedProduct'];
FBTProductCards.actions = ['onAddToCart', 'onProductCardClick'];
FBTProductCards.nameInLog = 'FBT_PRODUCT_CARD';

const { asWideAsItsCard } = StyleSheet.create({ asWideAsItsCard: { width: 'auto' } });
