/*
 * Builds the styles of a card with a picture area over a bar with text and arrow. The picture is
 * aligned to the lower edge of its area, so the height it has too much goes upwards. As the card
 * does not clip its content, the bar rounds its own lower corners to match the border.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    genericCTAContainer: {
      width: '45%',
      height: SIZE[17],
      justifyContent: 'space-between',
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    genericCTAImageContainer: {
      height: SIZE[10],
      alignItems: 'center',
      justifyContent: 'flex-end',
      borderRadius: BORDER_RADIUS[2],
      // The picture is taller and stands out at the top.
      overflow: 'visible',
    },
    genericCTAImage: { width: SIZE[16], height: SIZE[19], maxHeight: SIZE[19] },
    genericCTABottomContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1],
      height: SIZE[6],
      paddingHorizontal: SIZE[1],
      borderBottomLeftRadius: BORDER_RADIUS[2],
      borderBottomRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    text: { flex: 1 },
  });
