/*
 * Styles for the row of tabs and the pages under it.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

/**
 * Each tab has a transparent bottom border, so showing one changes a colour and moves nothing.
 * `hidden` takes a page out of the layout but leaves it mounted, which keeps its state.
 */
export const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    view: { flex: 1 },
    bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: STROKE[2], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    tabs: { flexGrow: 1 },
    tab: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      paddingHorizontal: SIZE[2],
      borderBottomWidth: STROKE[3],
      borderBottomColor: 'transparent',
    },
    shownTab: { borderBottomColor: COLOR.PRIMARY[500] },
    title: { color: COLOR.TEXT.SECONDARY_TEXT },
    shownTitle: { color: COLOR.TEXT.BRAND_TEXT },
    page: { flex: 1 },
    hidden: { display: 'none' },
  });
