import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[0.5], rowGap: SIZE[0.25] },
    price: { color: COLOR.TEXT.PRIMARY_TEXT },
    before: { color: COLOR.TEXT.SECONDARY_TEXT, textDecorationLine: 'line-through' },
    disclaimer: { color: COLOR.TEXT.DISABLED_TEXT },
  });
