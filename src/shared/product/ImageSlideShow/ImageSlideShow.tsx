/*
 * Shows a full-screen carousel with a counter and a close button above it and bullets below.
 * `useCarousel` holds the active slide: the carousel reports each change to it, and the counter
 * and the bullets are drawn from it. Closing goes through `onGoBack`, whether by the button or by
 * the carousel's collapse, and the caller has to take the screen away.
 */
import { StyleSheet, View } from 'react-native';

import Carousel, { type ICarouselPageProps, useCarousel } from '@/lumo/src/components/common/Carousel';
import { CloseIcon } from '@/lumo/src/components/common/Carousel/CloseIcon';
import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { type Slide, toSlides } from '@/shared/product/mediaSlides';
import type { IMediaSlide } from '@/utils/product';

import { OptimizedImageWithPinchZoom } from './OptimizedImageWithPinchZoom';

export interface IImageSlideShowProps {
  /** Without any, nothing is shown. */
  images?: readonly unknown[];
  /**
   * The slides, the total in the counter and the bullets all come from this list; `images` only
   * decides whether anything is rendered.
   */
  firstFoldContent?: readonly IMediaSlide[];
  initialSlideIndex?: number;
  /**
   * Picks the colour of the active bullet.
   */
  category?: string;
  /** "PDP" has the slides reported as they come into view. */
  fromScreen?: string;
  /**
   * The index handed to `onGallerySlideChange` counts from zero, unlike the counter on the screen.
   */
  actions: { onGoBack: () => void; onGallerySlideChange?: (index: number) => void };
}

/**
 * Defined outside the component so that its identity stays the same between renders; a new
 * function each time would make React remount the pictures. The hidden overflow clips an enlarged
 * picture to its own page.
 */
const Picture = ({ image, isScrollEnable, handleScroll }: Slide & ICarouselPageProps) => (
  <View style={{ flex: 1, overflow: 'hidden' }}>
    <OptimizedImageWithPinchZoom
      source={{ uri: image }}
      viewWidth="FULL"
      isScrollEnable={isScrollEnable}
      handleScroll={handleScroll}
    />
  </View>
);

/** A product's pictures and videos over the whole screen. */
export function ImageSlideShow({
  images,
  firstFoldContent = [],
  initialSlideIndex = 0,
  category = 'hair',
  fromScreen,
  actions: { onGoBack, onGallerySlideChange },
}: IImageSlideShowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { CATEGORY } = useTheme().DLS.COLOR;
  const { length } = firstFoldContent;
  // An index past the end opens the last slide: 7 with three slides becomes 2. The carousel and
  // the hook both get this value, so that they start on the same slide.
  const start = Math.min(initialSlideIndex, length - 1);
  const { activeSlide, handleSlideChange } = useCarousel({ initialSlideIndex: start });
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!images?.length) return null;
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Typography variant="heading-sm-bold" style={styles.counter}>{`${activeSlide + 1}/${length}`}</Typography>
        <CustomPressable accessibilityLabel="Close" activeOpacity={0.8} hitSlop={8} onPress={() => onGoBack()}>
          <CloseIcon />
        </CustomPressable>
      </View>
      <View style={styles.slides}>
        <Carousel
          data={toSlides(firstFoldContent)}
          RenderItem={Picture}
          initialSlideIndex={start}
          renderBullets={false}
          actions={{
            // The caller's report depends on the screen, but `handleSlideChange` must run for
            // every change, or the counter and the bullets would stand still.
            onSlideChange(change) {
              if (fromScreen === 'PDP') onGallerySlideChange?.(change.currentIndex);
              handleSlideChange(change);
            },
            onCollapse: () => onGoBack(),
          }}
        />
      </View>
      <View style={styles.bullets}>
        <CarouselBullets
          length={length}
          activeSlide={activeSlide}
          config={{ activeColor: CATEGORY(category)[400], inactiveColor: 'rgba(255, 255, 255, 0.15)' }}
        />
      </View>
    </View>
  );
}

/**
 * `slides` takes the height that the header and the bullets leave over.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.BLACK },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: SIZE[2] },
    counter: { marginLeft: SIZE[0.5], color: COLOR.NEUTRALS.WHITE },
    slides: { flex: 1 },
    bullets: { margin: SIZE[3.5] },
  });
