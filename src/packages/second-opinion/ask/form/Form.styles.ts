import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    fields: { gap: SIZE[2], padding: SIZE[2] },
    footer: { padding: SIZE[2], borderTopWidth: STROKE[2], borderTopColor: COLOR.DIVIDERS.LIGHT },
    label: { marginBottom: SIZE[0.5] },
    similar: {
      marginTop: SIZE[1],
      paddingTop: SIZE[1.5],
      paddingBottom: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.SECONDARY[100],
    },
    suggestion: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      minHeight: SIZE[5.5],
      paddingVertical: SIZE[0.5],
    },
    suggestionTitle: { flex: 1, color: COLOR.PRIMARY[500] },
  });
