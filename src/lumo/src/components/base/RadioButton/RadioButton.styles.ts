import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme, { isLast }: { isLast: boolean }) =>
  StyleSheet.create({
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      minHeight: SIZE[5.5],
      paddingVertical: SIZE[1],
      borderBottomWidth: isLast ? 0 : STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    label: { flex: 1 },
  });
