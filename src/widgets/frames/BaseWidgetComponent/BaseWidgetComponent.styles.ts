/*
 * Describes the frame that a page can ask for around a widget and turns it into styles.
 * `frameLayout` gives the shape of what is sent, generateStyles combines the shaped result with
 * the theme, and generatePartStyles needs the theme alone.
 */
import { StyleSheet } from 'react-native';

import { address, color, oneOf, record, type Sent, type Shaped } from '@/core/shape';
import type { ITheme, SizeStep } from '@/lumo/src/theme';

/**
 * Positions in the theme's SIZE, not pixels: GENEROUS stands for SIZE[3].
 */
const SPACINGS = { NONE: 0, MINUTE: 1, COMPACT: 2, GENEROUS: 3 } satisfies Record<string, SizeStep>;

const spacing = oneOf(['NONE', 'MINUTE', 'COMPACT', 'GENEROUS']);

export const frameLayout = record({
  /** Only "CONTAINED" keeps clear of the sides. */
  type: oneOf(['CONTAINED', 'FLUID', 'NONE']),
  verticalSpacing: record({ top: spacing, bottom: spacing }),
  backgroundColor: color,
  /** Of the backgrounds the first that is there shows. */
  backgroundImage: address,
  backgroundVideo: address,
  backgroundVideoThumbnail: address,
  backgroundLottie: address,
});
export type IWidgetFrameLayout = Sent<typeof frameLayout>;

export function generateStyles({ DIMENSION, DLS: { SIZE } }: ITheme, layout: Shaped<typeof frameLayout>) {
  // A layout without a type counts as CONTAINED and gets SIZE[2] at its sides; FLUID and NONE get
  // 0.
  const { type = 'CONTAINED', verticalSpacing, backgroundColor } = layout;
  // A missing spacing falls back to NONE, thus SIZE[0].
  const space = (name: keyof typeof SPACINGS = 'NONE') => SIZE[SPACINGS[name]];
  return StyleSheet.create({
    frame: {
      width: DIMENSION.window.width,
      paddingHorizontal: type === 'CONTAINED' ? SIZE[2] : 0,
      paddingTop: space(verticalSpacing?.top),
      paddingBottom: space(verticalSpacing?.bottom),
      backgroundColor: backgroundColor ?? 'transparent',
    },
  });
}

export const generatePartStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    header: { width: '100%', gap: SIZE[2], marginBottom: SIZE[2] },
    footer: { width: '100%', gap: SIZE[2] },
    footerMedia: { width: '100%' },
  });
