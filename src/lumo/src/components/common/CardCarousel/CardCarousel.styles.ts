/*
 * Holds the styles of the carousel and its cards. What depends only on the theme is in
 * `generateStyles`; the button's look depends on the card as well and is worked out apart.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { SIZE, BORDER_RADIUS } }: ITheme) =>
  StyleSheet.create({
    carousel: { width: '100%', marginTop: SIZE[1], marginBottom: SIZE[3.5] },
    bullets: { marginVertical: SIZE[1] },
    // Slides side by side are equally high.
    card: { flexGrow: 1, width: '100%', borderRadius: BORDER_RADIUS[2], padding: SIZE[2], gap: SIZE[1.5] },
    row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
    texts: { maxWidth: '73%', gap: SIZE[0.5] },
    picture: { width: SIZE[5], height: SIZE[8], overflow: 'hidden' },
    button: {
      alignSelf: 'flex-start',
      minHeight: SIZE[5.5],
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
    },
  });

/**
 * The opacity covers the whole button, so a disabled one fades its label along with its ground.
 */
export const dynamicBtnStyles = (backgroundColor: string, isDisabled: boolean) => ({
  backgroundColor,
  opacity: isDisabled ? 0.5 : 1,
});
