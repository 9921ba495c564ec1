/*
 * Styles for a card in two halves, with texts and button on the left and the picture in the room
 * that remains.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface Params {
  /** Without a colour there is no border. */
  borderColor: string;
  isButtonApart: boolean;
}

/**
 * An empty borderColor leaves out the border's width along with its colour, so no border in a
 * default colour shows up. The margin above the button is SIZE[2] when isButtonApart is set,
 * otherwise SIZE[1].
 */
export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { borderColor, isButtonApart }: Params,
) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.SECONDARY[200],
      ...(borderColor ? { borderWidth: STROKE[2], borderColor } : {}),
    },
    half: { width: '50%', paddingLeft: SIZE[2], paddingVertical: SIZE[2] },
    // Pushes the button to the bottom of the card.
    texts: { flexGrow: 1, gap: SIZE[0.5] },
    button: {
      minHeight: SIZE[5],
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: isButtonApart ? SIZE[2] : SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    image: { width: SIZE[18], maxWidth: '100%', height: SIZE[21] },
  });
