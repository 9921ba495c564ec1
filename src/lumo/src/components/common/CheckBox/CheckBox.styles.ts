/*
 * Builds the outer and inner squares and the picture of a check box; the two state-dependent
 * colours come in as parameters.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

interface Params {
  borderColor: string;
  backgroundColor: string;
}

export const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme, { borderColor, backgroundColor }: Params) => {
  // `as const` keeps the literal types; as plain strings these values would not fit the style
  // types.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  return StyleSheet.create({
    outerSquare: {
      ...centred,
      width: SIZE[2],
      height: SIZE[2],
      borderRadius: SIZE[0.75],
      borderWidth: STROKE[3],
      borderColor,
    },
    innerSquare: { ...centred, borderRadius: SIZE[0.25], backgroundColor },
    image: { width: SIZE[2], height: SIZE[2], resizeMode: 'contain', backgroundColor: COLOR.NEUTRALS.WHITE },
  });
};
