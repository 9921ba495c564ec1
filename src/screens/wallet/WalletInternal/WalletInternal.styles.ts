import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import { type IThemePallets, paletteOf } from '../blocks/palette';

export function walletInternalStyles(
  theme: ITheme,
  { isDisabled = true, ...given }: IThemePallets & { isDisabled?: boolean },
) {
  const { COLOR, SIZE } = theme.DLS;
  const { textColor, backgroundColorLight, backgroundColor } = paletteOf(theme, given);
  return StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    // The back button lies over it.
    header: { paddingTop: SIZE[6] },
    walletImage: { alignSelf: 'flex-end', width: SIZE[12], height: SIZE[12] },
    arrow: { width: 6, height: 11 },
    text: { color: textColor },
    content: { paddingVertical: SIZE[2] },
    offers: { gap: SIZE[1], marginBottom: SIZE[1], paddingHorizontal: SIZE[2] },
    banner: { backgroundColor: backgroundColorLight },
    label: { marginVertical: SIZE[1], paddingHorizontal: SIZE[2] },
    pills: { marginTop: SIZE[1.5] },
    footer: { padding: SIZE[2] },
    button: {
      backgroundColor: isDisabled ? convertHexToRGBA(COLOR.PRIMARY[500], 0.5) : backgroundColor,
    },
  });
}
