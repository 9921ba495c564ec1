/*
 * Makes the root's styles from the theme and the top inset.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * In a window 800 high, `appStatusBar` is at least 40: an inset of 20 gives 40, one of 47 gives
 * 47.
 */
export const generateStyles = ({ DIMENSION, DLS: { COLOR } }: ITheme, topInset: number) =>
  StyleSheet.create({
    appBackground: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    screens: { flex: 1 },
    appStatusBar: {
      height: Math.max(topInset, DIMENSION.window.height * 0.05),
      backgroundColor: COLOR.BACKGROUND[500],
    },
    // Its content is light.
    androidStatusBar: { height: topInset, backgroundColor: COLOR.PRIMARY[500] },
  });
