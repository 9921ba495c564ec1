import { type ComponentType, useState } from 'react';
import { View } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import PaginatedSlider from '@/lumo/src/components/common/PaginatedSlider';
import { useSlideInView } from '@/lumo/src/components/common/Slider/useSlideInView';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

export interface ICommonCardCarousel<Card extends object> {
  /** An `id` makes a card's key. */
  data?: readonly (Card | null)[] | null;
  /** Draws a card from the fields of its record. */
  Component: ComponentType<Card & { index: number }>;
}

const keyOf = ({ id }: { id?: unknown }, index: number) => textOf(id) || String(index + 1);

/** Cards one at a time, each as wide as the window, with bullets that tell which one is in view. */
export function CommonCardCarousel<Card extends object>({ data, Component }: ICommonCardCarousel<Card>) {
  const { DLS, DIMENSION } = useTheme();
  const { PRIMARY } = DLS.COLOR;
  const { width } = DIMENSION.window;
  const cards = recordsOf(data);
  const [activeSlide, setActiveSlide] = useState(0);
  const onScroll = useSlideInView({
    slideWidth: width,
    length: cards.length,
    onSlideChange: ({ currentIndex }) => setActiveSlide(currentIndex),
  });
  if (cards.length === 0) return null;
  return (
    <View style={{ width }}>
      <PaginatedSlider
        data={cards}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View style={{ flexGrow: 1, marginHorizontal: DLS.SIZE[2] }}>
            <Component {...item} index={index} />
          </View>
        )}
        slideWidth={width}
        spacing={0}
        bounces={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        onScroll={onScroll}
        scrollEventThrottle={16}
      />
      {cards.length > 1 && (
        <View style={{ marginTop: DLS.SIZE[0.5] }}>
          <CarouselBullets
            activeSlide={activeSlide}
            length={cards.length}
            config={{
              activeColor: PRIMARY[500],
              inactiveColor: PRIMARY[200],
              activeWidth: 2,
              inActiveWidth: 0.5,
              height: 0.5,
            }}
          />
        </View>
      )}
    </View>
  );
}
