import { type ComponentType, useState } from 'react';
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import CarouselBullets from '../CarouselBullets';
import Slider from '../Slider';
import { generateStyles } from './CardCarousel.styles';

interface IPage {
  /** What slides can ask of the page. */
  actions?: object;
  /** What slides can know of the page. */
  dynamicState?: object;
}

export interface ICarouselProps<Item extends object> extends IPage {
  slideData: readonly Item[];
  /** Draws a slide from the fields of its entry and the page's actions and state. */
  Slide: ComponentType<Item & IPage>;
  isFullWidth?: boolean;
}

/** Slides one at a time, with bullets that tell which one is in view. */
export function Carousel<Item extends object>(props: ICarouselProps<Item>) {
  const { slideData, Slide, isFullWidth = false, actions, dynamicState } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const [activeSlide, setActiveSlide] = useState(0);
  if (!slideData.length) return null;
  return (
    <View style={styles.carousel}>
      <Slider
        Slide={Slide}
        data={slideData.map((slide) => ({ ...slide, actions, dynamicState }))}
        noOfSlidesInView={1}
        isFullWidth={isFullWidth}
        actions={{ onSlideChange: ({ currentIndex }) => setActiveSlide(currentIndex) }}
      />
      <View style={styles.bullets}>
        <CarouselBullets activeSlide={activeSlide} length={slideData.length} />
      </View>
    </View>
  );
}
