/*
 * Sizes the list's square cells from the window's width: 400 gives 376 / 3, about 125.3 each way.
 * Colours and the top margin come from the caller.
 */
import { StyleSheet } from 'react-native';

import { type ITheme, sizeStep } from '../../../theme';

/**
 * Every part is optional, as the list passes stylesConfig alone. Without a card there is no
 * background colour, and a missing or empty text colour becomes PRIMARY_TEXT.
 */
interface Params {
  card?: { bgColor?: string };
  text?: { color?: string };
  stylesConfig?: { marginTop?: number | string };
}

export function generateStyles(theme: ITheme, { card, text, stylesConfig }: Params) {
  const { COLOR, SIZE } = theme.DLS;
  // Three cells, and a little of the window's width left over.
  const cell = (theme.DIMENSION.window.width * 0.94) / 3;
  return StyleSheet.create({
    container: { width: '100%', alignItems: 'center', marginTop: sizeStep(theme, stylesConfig?.marginTop, 0) },
    list: { maxWidth: '100%' },
    entries: { paddingHorizontal: SIZE[1] },
    item: { width: cell, height: cell },
    card: { flex: 1, alignItems: 'center', backgroundColor: card?.bgColor },
    imageContainer: { width: SIZE[5], height: SIZE[5], overflow: 'hidden' },
    text: { marginTop: SIZE[1], textAlign: 'center', color: text?.color || COLOR.TEXT.PRIMARY_TEXT },
  });
}
