import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { HybridLayout, type IHybridLayoutProps } from '@/lumo/src/components/common/HybridLayout';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { IMediaItem } from '../shell/soCta';
import { hasMedia, Media } from './Media';

type HandlerFor = (item: IMediaItem) => () => void;

/** As shares of the window's width. */
const SLIDE = { width: 0.8, height: 0.5 };

const nameOf = ({ label }: IMediaItem, place: number) => label || `Picture ${place + 1}`;

interface ICarouselProps {
  carouselData?: readonly IMediaItem[];
  onCarouselPress: HandlerFor;
}

export function ExpertsCarousel({ carouselData = [], onCarouselPress }: ICarouselProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { width } = useWindowDimensions();
  if (carouselData.length === 0) return null;
  const height = width * SLIDE.height;
  return (
    <View style={[styles.block, { height }]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.slides}>
        {carouselData.filter(hasMedia).map((item, place) => (
          <CustomPressable
            key={place}
            accessibilityLabel={nameOf(item, place)}
            style={[styles.slide, { width: width * SLIDE.width, height }]}
            onPress={onCarouselPress(item)}
          >
            <Media item={item} resizeMode="cover" />
          </CustomPressable>
        ))}
      </ScrollView>
    </View>
  );
}

export function ExpertsGrid({
  gridData = [],
  onGridPress,
}: {
  gridData?: readonly IMediaItem[];
  onGridPress: HandlerFor;
}) {
  const styles = useThemedStyleSheet(generateStyles);
  if (gridData.length === 0) return null;
  return (
    <View style={[styles.block, styles.grid]}>
      {gridData.filter(hasMedia).map((item, place) => (
        <CustomPressable
          key={place}
          accessibilityLabel={nameOf(item, place)}
          style={styles.cell}
          onPress={onGridPress(item)}
        >
          <Media item={item} resizeMode="contain" />
        </CustomPressable>
      ))}
    </View>
  );
}

export function ExpertsHeading({ label }: { label?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (!label) return null;
  return (
    <View style={styles.heading}>
      <View style={styles.marker} />
      <Typography role="heading" variant="subheading-bold" style={styles.headingText}>
        {label}
      </Typography>
    </View>
  );
}

export function ExpertsHtmlText({ widgetData }: { widgetData?: { text?: string; style?: ViewStyle } }) {
  if (!widgetData?.text) return null;
  return (
    <View style={widgetData.style}>
      <Typography variant="body-base-regular">
        <RenderHtml>{widgetData.text}</RenderHtml>
      </Typography>
    </View>
  );
}

export function ExpertsHybridLayout({ widgetData }: IHybridLayoutProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.block}>
      <HybridLayout widgetData={widgetData} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { marginVertical: SIZE[1] },
    slides: { gap: SIZE[1.5], paddingHorizontal: SIZE[2] },
    slide: { overflow: 'hidden', borderRadius: BORDER_RADIUS[2] },
    grid: { flexDirection: 'row', height: SIZE[10], marginHorizontal: SIZE[1] },
    cell: { flex: 1 },
    heading: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      paddingTop: SIZE[2],
      paddingBottom: SIZE[0.5],
      paddingHorizontal: SIZE[2],
    },
    marker: {
      width: SIZE[0.5],
      height: SIZE[2],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
    },
    headingText: { flexShrink: 1 },
  });
