import { range } from 'es-toolkit';
import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import PaginatedSlider from '@/lumo/src/components/common/PaginatedSlider';
import { SlideTimer } from '@/lumo/src/components/common/Slider/SlideTimer';
import { useSlideInView } from '@/lumo/src/components/common/Slider/useSlideInView';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, mappedSizesInNumber, useTheme } from '@/lumo/src/theme';
import { numberOf, recordsOf } from '@/lumo/src/utils/serverData';

import RecommendedProductCard, { type IRecommendedProduct } from '../RecommendedProductCard';

export interface IRecommendations {
  carousel?: {
    items?: readonly (IRecommendedProduct | null)[] | null;
    /** After the last product comes the first again. */
    loop?: boolean;
    /** Moves on by itself. */
    autoScroll?: boolean;
    height?: number;
  } | null;
}

export interface IRecommendedProductsProps {
  data?: IRecommendations | null;
  actions?: {
    onCtaPress?: (product: IRecommendedProduct) => void;
    onProductClick?: (product: IRecommendedProduct) => void;
  };
}

/** Milliseconds that each product has when the row moves by itself. */
const PERIOD = 4000;

/** Recommended products in a row, with dots that tell which one is in view. */
export function RecommendedProducts({ data, actions }: IRecommendedProductsProps) {
  const styles = useThemedStyleSheet(recommendationProductsStaticStyles);
  const { DLS, DIMENSION } = useTheme();
  const { COLOR, SIZE } = DLS;
  const { loop = false, autoScroll = false, height } = data?.carousel ?? {};
  const products = recordsOf(data?.carousel?.items);
  const list = useRef<FlatList<IRecommendedProduct>>(null);
  const [activeSlide, setActiveSlide] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  // A row without an end gets another round of its products whenever they run out.
  const [rounds, setRounds] = useState(2);
  const slides = loop ? range(rounds).flatMap(() => products) : products;

  const { width } = DIMENSION.window;
  const slideWidth = Math.min(width - SIZE[6], SIZE[41]);
  const distance = slideWidth + SIZE[2];
  // Wide windows show several cards, and the row ends before the last one has come to the front: its dot comes then.
  const scrollable = SIZE[2] + distance * products.length - width;
  const onScroll = useSlideInView({
    slideWidth: loop ? distance : Math.max(1, scrollable / (products.length - 1)),
    length: slides.length,
    onSlideChange: ({ currentIndex }) => setActiveSlide(currentIndex),
  });

  return (
    <View style={styles.carousel}>
      <PaginatedSlider
        ref={list}
        data={slides}
        keyExtractor={({ sku }, index) => `${sku}-${index}`}
        renderItem={({ item }) => (
          <RecommendedProductCard
            {...item}
            onCtaPress={() => actions?.onCtaPress?.(item)}
            onProductClick={() => actions?.onProductClick?.(item)}
          />
        )}
        slideWidth={slideWidth}
        spacing={SIZE[2]}
        hasSpaceAround
        style={{ minHeight: mappedSizesInNumber(numberOf(height) ?? 0) }}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onEndReached={loop ? () => setRounds((count) => count + 1) : undefined}
        onTouchStart={() => setIsTouched(true)}
        onTouchEnd={() => setIsTouched(false)}
        onTouchCancel={() => setIsTouched(false)}
      />
      <SlideTimer
        activeIndex={activeSlide}
        length={slides.length}
        period={PERIOD}
        isOn={autoScroll && !isTouched}
        onTimeUp={(next) => list.current?.scrollToOffset({ offset: next * distance })}
      />
      <CarouselBullets
        activeSlide={activeSlide % products.length}
        length={products.length}
        config={{ activeColor: COLOR.PRIMARY[500], inactiveColor: COLOR.PRIMARY[200] }}
      />
    </View>
  );
}

export const recommendationProductsStaticStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ carousel: { marginTop: SIZE[1] } });
