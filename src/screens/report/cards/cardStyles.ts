import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const cardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    list: { gap: SIZE[1] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    rest: { flex: 1 },
    centred: { textAlign: 'center' },
    pill: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[100],
    },
    photo: { width: '100%', height: SIZE[20], borderRadius: BORDER_RADIUS[1] },
    mark: { width: SIZE[2], height: SIZE[2] },
  });
