import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      marginVertical: SIZE[1],
      marginHorizontal: SIZE[2],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    info: { gap: SIZE[1.5] },
    infoFrame: { paddingBottom: SIZE[1.5], borderBottomWidth: STROKE[2], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    person: { flexDirection: 'row', gap: SIZE[1.5] },
    photo: { width: SIZE[8.75], height: SIZE[8.75], borderRadius: BORDER_RADIUS[1] },
    ring: {
      position: 'absolute',
      top: -SIZE[0.5],
      left: -SIZE[0.5],
      padding: SIZE[0.25],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    dot: { width: SIZE[1.5], height: SIZE[1.5], borderRadius: BORDER_RADIUS[1] },
    details: { flex: 1 },
    nameLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    name: { flex: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    pill: {
      minWidth: SIZE[6],
      paddingVertical: SIZE[0.25],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
    },
    centred: { textAlign: 'center' },
    tariff: {
      alignSelf: 'flex-start',
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TAG.DEFAULT_TAG_BACKGROUND,
    },
    stats: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZE[2], rowGap: SIZE[0.5] },
    stat: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5], maxWidth: '100%' },
    statText: { flexShrink: 1 },
    caption: { padding: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.SECONDARY[100] },
    actions: { flexDirection: 'row', gap: SIZE[1] },
    button: { justifyContent: 'center', height: SIZE[5], paddingHorizontal: SIZE[1], borderRadius: BORDER_RADIUS[1] },
    primary: { flex: 1, backgroundColor: COLOR.PRIMARY[500] },
    primaryLabel: { color: COLOR.BACKGROUND[500] },
    outlined: {
      width: SIZE[15],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    disabled: { flex: 1, backgroundColor: COLOR.PILLS.BACKGROUND_DISABLED },
  });
