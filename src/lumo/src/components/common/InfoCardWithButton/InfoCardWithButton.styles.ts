import { Platform, StyleSheet } from 'react-native';

import { color } from '@/core/shape';

import { type ITheme, sizeStep } from '../../../theme';

export interface ICardLook {
  /** A step of the theme. */
  marginTop?: number | string;
  backgroundColor?: string;
}

export const generateStyles = (theme: ITheme, look?: ICardLook | null) => {
  const { COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      width: theme.DIMENSION.window.width - SIZE[3],
      maxWidth: '100%',
      padding: SIZE[2],
      marginTop: sizeStep(theme, look?.marginTop, 4),
      borderRadius: SIZE[2],
      backgroundColor: color(look?.backgroundColor) ?? COLOR.SECONDARY[500],
    },
    texts: { flex: 1, gap: SIZE[1], marginEnd: SIZE[1] },
    button: { padding: SIZE[1], borderRadius: SIZE[1] },
    // iOS sets a box inside a text too high.
    buttonContent: { justifyContent: 'center', paddingTop: Platform.OS === 'ios' ? SIZE[1] : 0 },
    // The text goes on holding the button open.
    hidden: { opacity: 0 },
    spinner: { position: 'absolute', alignSelf: 'center', width: SIZE[3], height: SIZE[2] },
  });
};
