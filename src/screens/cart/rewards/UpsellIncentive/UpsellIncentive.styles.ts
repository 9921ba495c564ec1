/*
 * Holds the styles for the milestone block and for the heading above the recommended products,
 * built from the theme's scales.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * Border and background of the track share this grey, so the part still to be filled looks like
 * one solid shape.
 */
const UNFILLED = '#bdbdbd';

/**
 * `fill` sets only a height, since its width and colour follow the cart's progress and are added
 * at render. The track clips it to the rounded corners.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    milestones: { gap: SIZE[1], marginHorizontal: SIZE[2], marginTop: SIZE[2] },
    header: {
      overflow: 'hidden',
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
      textAlign: 'center',
    },
    values: { flexDirection: 'row', justifyContent: 'space-between' },
    track: {
      alignSelf: 'center',
      overflow: 'hidden',
      width: SIZE[45],
      maxWidth: '100%',
      borderWidth: STROKE[2],
      borderColor: UNFILLED,
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: UNFILLED,
    },
    fill: { height: SIZE[0.75] },
    couponLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], marginTop: SIZE[0.5] },
    icon: { width: SIZE[3], height: SIZE[3] },
    couponText: { flex: 1 },
    recommended: { marginHorizontal: SIZE[2], marginTop: SIZE[3], marginBottom: SIZE[1] },
  });
