/*
 * Renders one timeline card: a duration pill with a calendar above it, then a picture, a title and
 * an optional text. Connectors on both sides of the pill reach to the card's edges, so that
 * neighbouring cards appear joined. The caller switches off a side's line through the two display
 * flags, and the line's colour goes into the style generator.
 */
import { Platform, StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import type { timelineCard } from './shape';
import { TIMELINE_COLOR, TimeLine } from './TimeLine';

/**
 * The props come from the shape, so a field added there becomes a prop here without a second
 * declaration.
 */
export type IWhatDoesProductDoProps = Shaped<typeof timelineCard>;

/** What a product has done after some time. Cards side by side join into a timeline. */
export function WhatDoesProductDo({
  image,
  title,
  text,
  duration,
  isDisplayLeftDashedView = true,
  isDisplayRightDashedView = true,
  dashedColor = TIMELINE_COLOR,
}: IWhatDoesProductDoProps) {
  // The colour is passed as an argument because it differs by card and is not part of the theme.
  const styles = useThemedStyleSheet(generateStyles, { dashedColor });
  // The view is returned even when no line is drawn: both sides have flex 1, so an empty one still
  // takes its half of the free space and keeps the pill centred. The test ID is set only on drawn
  // lines, which lets a test count them.
  const connector = (isDrawn: boolean) => (
    <View testID={isDrawn ? 'connector' : undefined} style={[styles.space, isDrawn && styles.line]} />
  );
  // The double negations turn an empty string into false, since React Native does not accept a
  // bare string directly inside a View. Without a duration the whole timeline row goes, connectors
  // included, whatever the flags say.
  return (
    <View style={styles.card}>
      {!!duration && (
        <View style={styles.timeline}>
          {connector(isDisplayLeftDashedView)}
          <View accessible testID="whatDoesProductDocalendarIcon" style={styles.pill}>
            <View style={styles.calendar}>
              <TimeLine />
            </View>
            <Typography variant="tag-bold" style={styles.duration}>
              {duration}
            </Typography>
          </View>
          {connector(isDisplayRightDashedView)}
        </View>
      )}
      <View accessible role="img" accessibilityLabel={title} testID="whatDoesProductDoImages" style={styles.frame}>
        <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Typography testID="whatDoesProductDoTitleText" variant="cta-label-sm" numberOfLines={2}>
          {title}
        </Typography>
        {!!text && (
          <Typography testID="whatDoesProductDoSubTitleText" variant="body-base-regular" style={styles.text}>
            <RenderHtml>{text}</RenderHtml>
          </Typography>
        )}
      </View>
    </View>
  );
}

WhatDoesProductDo.context = ['index'];
WhatDoesProductDo.actions = ['onComponentInView'];

/**
 * The calendar is positioned absolutely, so it adds nothing to the pill's height and the row's top
 * padding has to make room for it. The pill stops at 80% of the row, which leaves space for the
 * connectors beside a long duration.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { dashedColor }: { dashedColor: string }) =>
  StyleSheet.create({
    card: { width: '100%', marginBottom: SIZE[3] },
    // A scrolling row cuts off what sticks out of it, so the calendar gets room above the pill.
    timeline: { flexDirection: 'row', alignItems: 'center', marginTop: SIZE[1], paddingTop: SIZE[1.5] },
    space: { flex: 1 },
    line: {
      borderTopWidth: SIZE[0.12],
      borderColor: dashedColor,
      borderStyle: Platform.OS === 'android' ? 'dashed' : 'solid',
    },
    pill: {
      alignItems: 'center',
      justifyContent: 'center',
      maxWidth: '80%',

      minHeight: SIZE[7],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
    },
    calendar: { position: 'absolute', bottom: SIZE[5] },
    duration: { color: COLOR.NEUTRALS.WHITE, textAlign: 'center', textTransform: 'uppercase' },
    frame: {
      maxHeight: SIZE[27],
      marginTop: SIZE[1],
      marginHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
      backgroundColor: COLOR.BACKGROUND[200],
    },
    picture: { width: '100%', aspectRatio: 1 },
    texts: { marginTop: SIZE[1], padding: SIZE[1] },
    text: { opacity: 0.7 },
  });
