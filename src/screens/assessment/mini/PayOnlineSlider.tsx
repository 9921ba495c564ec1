/*
 * Shows a paged row of banners, with a timer and optional bullets beneath it. The scroll row and
 * the timer both lead to the same activeIndex: a scroll reports its slide through useSlideInView,
 * and the timer calls showBanner, which moves the row itself. That index then drives the bullets,
 * the timer and which banner is hidden from screen readers. One slide width serves for layout,
 * scroll reports and jumps, so these must stay in step.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import { SlideTimer, useSlideInView } from '@/lumo/src/components/common/Slider';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { type IBannerConfig, type IBannerItem, PayOnlineBanner } from './PayOnlineBanner';

interface ISliderProps {
  data?: readonly IBannerItem[];
  showBullets?: boolean;
  numberOfLines?: number;
  /** `sliderContainer` is laid over the style of the box. */
  config?: IBannerConfig & { sliderContainer?: StyleProp<ViewStyle> };
}

const TIME_FOR_A_BANNER = 4000;

/**
 * Shared by the box style and the slide width, so a change here moves both together.
 */
const boxWidthOf = ({ DIMENSION, DLS }: ITheme) => DIMENSION.window.width - DLS.SIZE[4];

/**
 * Mounted just for a list with at least one banner; PayOnlineSlider renders nothing for missing or
 * empty data.
 */
function Slider({ data = [], showBullets = true, numberOfLines = 1, config = {} }: ISliderProps) {
  const theme = useTheme();
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, STROKE } = theme.DLS;
  const row = useRef<ScrollViewInstance>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // React Native counts the border within a view's width, so both sides come off. With a box of
  // 358 and a stroke of 3, a slide is 352 wide. Paging stops at multiples of the row's visible
  // width, so a different slide width would drift further with each page.
  const slideWidth = boxWidthOf(theme) - 2 * STROKE[3];
  const { length } = data;

  const onScroll = useSlideInView({
    slideWidth,
    length,
    onSlideChange: ({ currentIndex }) => setActiveIndex(currentIndex),
  });
  // Sets the index itself instead of waiting for a scroll event to report it. For index 2 and
  // slides of 352 the row jumps to x 704.
  function showBanner(index: number) {
    row.current?.scrollTo({ x: index * slideWidth, animated: false });
    setActiveIndex(index);
  }

  return (
    <View>
      <View style={[styles.box, config.sliderContainer]}>
        <ScrollView
          ref={row}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={50}
          contentContainerStyle={styles.row}
          onScroll={onScroll}
        >
          {data.map((banner, index) => (
            <View key={`PayOnlineBanner-${index}`} aria-hidden={index !== activeIndex} style={{ width: slideWidth }}>
              <PayOnlineBanner data={banner} index={index} numberOfLines={numberOfLines} config={config} />
            </View>
          ))}
        </ScrollView>
      </View>
      <SlideTimer activeIndex={activeIndex} length={length} period={TIME_FOR_A_BANNER} onTimeUp={showBanner} />
      {showBullets && (
        <View style={styles.bullets}>
          <CarouselBullets
            length={length}
            activeSlide={activeIndex}
            config={{ activeColor: COLOR.PRIMARY[500], inactiveColor: COLOR.PRIMARY[200] }}
          />
        </View>
      )}
    </View>
  );
}

/** Small banners that take turns. */
export const PayOnlineSlider = (props: ISliderProps) => (props.data?.length ? <Slider {...props} /> : null);

function generateStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  return StyleSheet.create({
    box: {
      width: boxWidthOf(theme),
      alignSelf: 'center',
      marginTop: SIZE[3],
      borderWidth: STROKE[3],
      borderStyle: 'dashed',
      borderColor: COLOR.SUCCESS[500],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    row: { alignItems: 'center' },
    bullets: { alignItems: 'center', paddingTop: SIZE[2], backgroundColor: COLOR.BACKGROUND[100] },
  });
}
