import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    menu: { paddingHorizontal: SIZE[2] },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      paddingVertical: SIZE[1.5],
      borderBottomWidth: STROKE[2],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    icon: { width: SIZE[4.5], height: SIZE[4.5] },
    texts: { flex: 1, gap: SIZE[0.25] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    awaitedSubtitle: { width: '20%', height: SIZE[1.75], borderRadius: BORDER_RADIUS[0.5] },
    foot: { alignItems: 'center', gap: SIZE[1.5], paddingVertical: SIZE[2] },
    logout: {
      alignSelf: 'stretch',
      alignItems: 'center',
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.ERROR[100],
    },
    logoutLabel: { color: COLOR.ERROR[500] },
    bone: { marginHorizontal: 10, marginVertical: 5, borderRadius: BORDER_RADIUS[0.5] },
    lastBone: { alignSelf: 'center' },
  });
