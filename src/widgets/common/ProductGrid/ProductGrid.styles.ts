import { Platform, StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/** For lists that lay out their product cards themselves. In the shop, iOS phones have the tab bar over the last row. */
export const generateStyles = ({ DLS: { SIZE } }: ITheme, { screen }: { screen?: string }) =>
  StyleSheet.create({
    gridWrapper: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginHorizontal: SIZE[2],
      paddingBottom: Platform.OS === 'ios' && screen === 'SHOP' ? SIZE[6] : 0,
    },
  });
