import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { shouldWrap }: { shouldWrap: boolean }) =>
  StyleSheet.create({
    prices: {
      flexDirection: 'row',
      flexWrap: shouldWrap ? 'wrap' : 'nowrap',
      alignItems: 'baseline',
      columnGap: SIZE[0.75],
      rowGap: SIZE[0.5],
    },
    signAndPrice: { flexDirection: 'row', alignItems: 'baseline', columnGap: SIZE[0.25] },
    price: { color: COLOR.TEXT.PRIMARY_TEXT },
    listPrice: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    discount: { alignSelf: 'center' },
  });
