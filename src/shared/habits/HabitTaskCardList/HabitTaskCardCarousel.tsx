/*
 * Shows tasks as full-width pages that swipe sideways, under a header with an optional progress
 * ring and above a row of bullets. Scrolling feeds one number into state, the page nearest to the
 * current offset, and both the ring and the bullets are drawn from it. The cards themselves come
 * from the caller's `renderItem`, whose pages have to be as wide as the window, because that width
 * turns an offset into a page number.
 */
import { clamp } from 'es-toolkit';
import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import CarouselBullets from '@/lumo/src/components/common/CarouselBullets';
import CircularProgressBar from '@/lumo/src/components/common/CircularProgressBar';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { HabitTask } from '@/shared/habits/HabitTask';
import { distinctKeys } from '@/utils/distinctKeys';

interface ICarouselProps {
  /**
   * May hold the same task twice, which is why list keys come from `distinctKeys` and not from the
   * task's id.
   */
  data: readonly HabitTask[];
  /** Draws a page as wide as the window. */
  renderItem: (page: { item: HabitTask; index: number }) => ReactElement;
  /**
   * Wording of the header. A field left out falls back to the default text, and the ring shows
   * unless it is switched off with `false`.
   */
  state?: { title?: string; description?: string; showCircularProgressIndicator?: boolean };
}

/** Tasks side by side. Its ring counts pages, not finished tasks. */
export function HabitTaskCardCarousel({ data, renderItem, state = {} }: ICarouselProps) {
  const {
    title = 'Assess yourself in just 2 mins',
    description = 'Help us to know your concern better',
    showCircularProgressIndicator = true,
  } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { DIMENSION, DLS } = useTheme();
  const { COLOR, SIZE } = DLS;
  // Page nearest to the scroll offset. With a window 400 wide, an offset of 780 gives 1.95, which
  // rounds to 2, the third page.
  const [scrolledTo, setScrolledTo] = useState(0);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (data.length === 0) return null;
  const keys = distinctKeys(data);

  // The list can shrink while the stored page stays. Scrolled to page 4 with three tasks left, the
  // clamp gives 2, so the ring reads 3/3 and not 5/3.
  const activeSlide = clamp(scrolledTo, 0, data.length - 1);
  const bullets = {
    activeColor: COLOR.PRIMARY[500],
    inactiveColor: COLOR.PRIMARY[200],
    inActiveWidth: 0.5,
    height: 0.5,
  };
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Typography variant="subheading-bold">{title}</Typography>
          <Typography variant="body-base-regular" color={COLOR.TEXT.SECONDARY_TEXT}>
            {description}
          </Typography>
        </View>
        {showCircularProgressIndicator && (
          <CircularProgressBar
            measures={title}
            value={activeSlide + 1}
            maxValue={data.length}
            showProgressValue={false}
            title={`${activeSlide + 1}/${data.length}`}
            radius={SIZE[2.5]}
            activeStrokeWidth={SIZE[0.75]}
            inActiveStrokeWidth={SIZE[0.75]}
            activeStrokeColor={COLOR.PRIMARY[500]}
            inActiveStrokeColor={COLOR.PRIMARY[200]}
            inActiveStrokeOpacity={1}
          />
        )}
      </View>
      <FlatList
        testID="habitTaskCardCarousel"
        data={data}
        renderItem={renderItem}
        keyExtractor={(_, index) => keys[index]!}
        horizontal
        pagingEnabled
        snapToAlignment="start"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolledTo(Math.round(nativeEvent.contentOffset.x / DIMENSION.window.width))}
      />
      {data.length > 1 && <CarouselBullets activeSlide={activeSlide} length={data.length} config={bullets} />}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      marginHorizontal: SIZE[2],
      marginBottom: SIZE[1.5],
    },
    texts: { flex: 1 },
  });
