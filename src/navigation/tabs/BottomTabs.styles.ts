import { StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '@/lumo/src/theme';

export function generateStyles(theme: ITheme) {
  const { STATIC_SIZE } = theme.DLS;
  const { fontFamily, fontSize, lineHeight } = textVariant(theme, 'x-small');
  return StyleSheet.create({
    bar: { height: theme.BREAKPOINT.tMedium ? STATIC_SIZE[7] : STATIC_SIZE[9] },
    // The height is what floating content keeps clear of.
    noBar: { display: 'none', height: 0 },
    // The line above the tabs belongs to the distance. Icons thus stand on whole pixels.
    item: { marginTop: 9 - StyleSheet.hairlineWidth, marginBottom: 9 },
    button: { padding: 0, justifyContent: 'center' },
    label: { fontFamily, fontSize, lineHeight, fontWeight: '500', textAlign: 'center', textTransform: 'none' },
  });
}
