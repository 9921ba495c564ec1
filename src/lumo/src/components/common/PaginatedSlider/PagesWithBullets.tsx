/*
 * Joins a PaginatedSlider to a row of bullets through one piece of state. Scroll events go to
 * useSlideInView, which reports the slide in view, and that index moves the bullets.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../../theme';
import CarouselBullets from '../CarouselBullets';
import { useSlideInView } from '../Slider/useSlideInView';
import { type IPaginatedSliderProps, PaginatedSlider } from './PaginatedSlider';

/**
 * Spacing and onScroll are kept from callers because both are settled here: the bullets depend on
 * this scroll handler, and slides without gaps make a page exactly slideWidth long.
 */
interface IPagesWithBulletsProps<Item> extends Omit<IPaginatedSliderProps<Item>, 'data' | 'spacing' | 'onScroll'> {
  /**
   * Required here, though a plain list may go without, because its length is read at once.
   */
  data: readonly Item[];
  /** In size steps. */
  activeBulletWidth: 1 | 2;
  spaceAboveBullets?: number;
}

/** Pages one at a time. Where there are several, bullets under them tell which one is in view. */
export function PagesWithBullets<Item>({
  activeBulletWidth,
  spaceAboveBullets,
  ...pages
}: IPagesWithBulletsProps<Item>) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { length } = pages.data;
  const [activeSlide, setActiveSlide] = useState(0);
  const onScroll = useSlideInView({
    slideWidth: pages.slideWidth,
    length,
    onSlideChange: ({ currentIndex }) => setActiveSlide(currentIndex),
  });
  // The caller's props are spread last, so they win over the list settings before them, such as
  // windowSize.
  return (
    <>
      <PaginatedSlider
        spacing={0}
        bounces={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        onScroll={onScroll}
        scrollEventThrottle={16}
        {...pages}
      />
      {length > 1 && (
        <View style={{ marginTop: spaceAboveBullets }}>
          <CarouselBullets
            activeSlide={activeSlide}
            length={length}
            config={{
              activeColor: PRIMARY[500],
              inactiveColor: PRIMARY[200],
              activeWidth: activeBulletWidth,
              inActiveWidth: 0.5,
              height: 0.5,
            }}
          />
        </View>
      )}
    </>
  );
}
