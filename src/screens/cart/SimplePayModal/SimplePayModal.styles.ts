import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      alignSelf: 'center',
      width: SIZE[40],
      maxWidth: '98%',
      marginTop: SIZE[20],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[100],
    },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[2],
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZE[1] },
    strong: { color: COLOR.NEUTRALS.BLACK },
    faint: { color: COLOR.TEXT.SECONDARY_TEXT },
    struck: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    cross: { width: SIZE[3], height: SIZE[3] },
    body: { padding: SIZE[2] },
    subtitle: { marginBottom: SIZE[2] },
    instalment: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2] },
    connector: {
      width: STROKE[3],
      height: SIZE[3],
      marginLeft: SIZE[1] - STROKE[2],
      backgroundColor: COLOR.DIVIDERS.LIGHT,
    },
  });
