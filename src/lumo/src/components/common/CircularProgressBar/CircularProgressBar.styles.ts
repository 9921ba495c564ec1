import { StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '../../../theme';

export const generateStyles = (theme: ITheme) => {
  const { fontFamily, fontSize } = textVariant(theme, 'tag-bold');
  return StyleSheet.create({
    centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    text: { fontFamily, fontSize, color: theme.DLS.COLOR.TEXT.PRIMARY_TEXT },
  });
};
