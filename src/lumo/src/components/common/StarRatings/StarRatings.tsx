import { View } from 'react-native';
import { Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';
import { textOf } from '../../../utils/serverData';
import { BOX, EMPTY_FILL, StarShape } from './StarShape';
import { starsOf } from './starsOf';

export interface IStarRatingsProps {
  /** Out of 5. */
  ratings?: number | string;
  fill?: string;
  /** Outline of the star that is filled in part. */
  strokeColor?: string;
  starSize?: number;
}

/** A rating as five stars. One drawing holds them all, as lists show many of these rows. */
export function StarRatings({ ratings, fill, strokeColor, starSize = 16 }: IStarRatingsProps) {
  const { RATING_STAR } = useTheme().DLS.COLOR;
  const stars = starsOf(ratings);
  if (stars.length === 0) return null;
  return (
    <View accessible role="img" accessibilityLabel={`${textOf(ratings)} of 5 stars`} testID="stars">
      <Svg width={starSize * stars.length} height={starSize} viewBox={`0 0 ${BOX * stars.length} ${BOX}`}>
        {stars.map((fraction, position) => (
          <StarShape
            key={position}
            position={position}
            fraction={fraction}
            fill={fill || RATING_STAR.LIGHT}
            emptyFill={EMPTY_FILL}
            stroke={fraction > 0 && fraction < 1 ? strokeColor || RATING_STAR.LIGHT : undefined}
            strokeWidth={5}
          />
        ))}
      </Svg>
    </View>
  );
}
