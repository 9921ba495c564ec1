import { StyleSheet } from 'react-native';

import type { ITheme, SizeStep } from '@/lumo/src/theme';

export interface IWidgetFrameLayout {
  /** Only "CONTAINED" keeps clear of the sides. */
  type?: 'CONTAINED' | 'FLUID' | 'NONE';
  verticalSpacing?: { top?: VerticalSpacing; bottom?: VerticalSpacing };
  backgroundColor?: string;
  /** Of the backgrounds the first that is there shows. */
  backgroundImage?: string;
  backgroundVideo?: string;
  backgroundVideoThumbnail?: string;
  backgroundLottie?: string;
}

export type VerticalSpacing = 'NONE' | 'MINUTE' | 'COMPACT' | 'GENEROUS';

const SPACINGS: Partial<Record<string, SizeStep>> = { MINUTE: 1, COMPACT: 2, GENEROUS: 3 };

export function generateStyles({ DIMENSION, DLS: { SIZE } }: ITheme, layout: IWidgetFrameLayout) {
  const { type = 'CONTAINED', verticalSpacing, backgroundColor } = layout;
  const space = (name = '') => SIZE[SPACINGS[name] ?? 0];
  return StyleSheet.create({
    frame: {
      width: DIMENSION.window.width,
      paddingHorizontal: type === 'CONTAINED' ? SIZE[2] : 0,
      paddingTop: space(verticalSpacing?.top),
      paddingBottom: space(verticalSpacing?.bottom),
      backgroundColor: backgroundColor || 'transparent',
    },
  });
}

export const generatePartStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    header: { width: '100%', gap: SIZE[2], marginBottom: SIZE[2] },
    footer: { width: '100%', gap: SIZE[2] },
    footerMedia: { width: '100%' },
  });
