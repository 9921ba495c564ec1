/*
 * Styles the box that looks like a search field, with measures from the theme and the background
 * colour from the caller.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The placeholder takes a fixed share of the width, so its box does not grow while a word is
 * typed.
 */
export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, STATIC_SIZE } }: ITheme,
  { bgColor }: { bgColor: string },
) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: STATIC_SIZE[5.5],
      marginHorizontal: STATIC_SIZE[2],
      marginBottom: STATIC_SIZE[1.5],
      paddingHorizontal: STATIC_SIZE[1.5],
      gap: STATIC_SIZE[1],
      borderWidth: 1.5,
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: bgColor,
    },
    rest: { flex: 1 },
    placeholder: { width: '80%' },
  });
