/*
 * Builds the style sheet that the top bar and its icon buttons share. Sizes and colours come from
 * the theme, and the window's breakpoint decides two of them: the height of the row and the space
 * round an icon.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

/**
 * An extra small window is asked about first, so it wins over `tMedium`. As the header's test has
 * it, a width of 320 gives 48, 340 gives 56 and 390 gives 72.
 */
function rowHeight({ BREAKPOINT, DLS: { STATIC_SIZE } }: ITheme): number {
  if (BREAKPOINT.isExtraSmall) return STATIC_SIZE[6];
  return BREAKPOINT.tMedium ? STATIC_SIZE[7] : STATIC_SIZE[9];
}

export const generateStyles = (theme: ITheme) => {
  const { COLOR, STATIC_SIZE } = theme.DLS;
  // Serves `iconButton` as both margin and padding, so three of these lie between two neighbouring
  // icons.
  const iconSpace = STATIC_SIZE[theme.BREAKPOINT.tSmall ? 0.75 : 1];
  return StyleSheet.create({
    bar: { width: '100%' },
    raisedBar: {
      zIndex: 1,
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    background: StyleSheet.absoluteFill,
    // Buttons are wider than their icons: with their own padding the icons stand in line with the page's content.
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: STATIC_SIZE[0.75] },
    rowHeight: { height: rowHeight(theme) },
    logo: { marginStart: STATIC_SIZE[1.25] },
    title: { flexShrink: 1 },
    loneTitle: { marginStart: STATIC_SIZE[1.25] },
    right: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
    button: {
      minWidth: STATIC_SIZE[5.5],
      minHeight: STATIC_SIZE[5.5],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: STATIC_SIZE[1.25],
    },
    iconButton: { marginStart: iconSpace, padding: iconSpace },
    rightText: { color: COLOR.PRIMARY[500] },
  });
};
