/*
 * Centres the bullets in a row; their size and colour are added by the component, as they depend
 * on its config.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    bulletContainer: {
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      paddingHorizontal: SIZE[1],
      marginTop: SIZE[1],
    },
    bullet: { marginHorizontal: SIZE[0.5] },
  });
