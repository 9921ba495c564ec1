/*
 * Draws one star as an SVG path, filled from the left up to a fraction. A full or an empty star
 * takes a flat colour; a partial one defines a gradient, which the path refers to by its id.
 */
import { useId } from 'react';
import { View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

interface IStarV3Props {
  size?: number;
  /** Of a star 14 wide. */
  strokeWidth?: number;
  fill?: string;
  /** How much of it is filled, from the left: 0 to 1. */
  fraction?: number;
  emptyFill?: string;
}

const OUTLINE =
  'M7 1.5L8.76336 5.07295L12.7063 5.6459L9.85317 8.42705L10.5267 12.3541L7 10.5' +
  'L3.47329 12.3541L4.14683 8.42705L1.29366 5.6459L5.23664 5.07295Z';

export function StarV3({ size = 16, strokeWidth = 1.6, fill, fraction = 1, emptyFill = 'white' }: IStarV3Props) {
  const { COLOR, SIZE } = useTheme().DLS;
  // What a browser makes of the colons in it is another id.
  const id = useId().replace(/\W/g, '');
  const filled = fill || COLOR.RATING_STAR.LIGHT;
  // Left out, `emptyFill` is already 'white', so the theme's background steps in for an empty
  // string.
  const empty = emptyFill || COLOR.BACKGROUND[100];
  // With a fraction of 0.4 both stops of the gradient sit at 40%, so the colour changes there at a
  // hard edge instead of fading.
  const isPartial = fraction > 0 && fraction < 1;
  return (
    <View style={{ marginRight: SIZE[0.5] }}>
      <Svg width={size} height={size} viewBox="0 0 14 14" fill="none">
        {isPartial && (
          <Defs>
            <LinearGradient id={id} x1="0%" y1="0%" x2="100%" y2="0%">
              <Stop offset={fraction} stopColor={filled} />
              <Stop offset={fraction} stopColor={empty} />
            </LinearGradient>
          </Defs>
        )}
        <Path
          d={OUTLINE}
          fill={isPartial ? `url(#${id})` : fraction > 0 ? filled : empty}
          stroke={COLOR.RATING_STAR.LIGHT}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
