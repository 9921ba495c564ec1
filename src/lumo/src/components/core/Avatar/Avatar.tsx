import { View } from 'react-native';

import { useTheme } from '../../../theme';
import OptimizedImage from '../../common/OptimizedImage';
import Typography from '../../common/Typography';

export interface IAvatarProps {
  /** The person's name. */
  text?: string;
  /** Address of their picture, which takes the place of the initials. */
  image?: string;
  size?: number;
}

/** "Dr. Ananya Rao" is "AR". */
const initialsOf = (name: string) =>
  name
    .split(/\s+/)
    .filter((word) => word && !/^dr\.?$/i.test(word))
    .slice(0, 2)
    .map((word) => Array.from(word)[0])
    .join('')
    .toUpperCase();

/** A person in a circle. It says nothing to a screen reader: the name stands beside it. */
export function Avatar({ text = '', image, size }: IAvatarProps) {
  const { COLOR, SIZE } = useTheme().DLS;
  const side = size ?? SIZE[6];
  const circle = { width: side, height: side, borderRadius: side / 2, backgroundColor: COLOR.PRIMARY[100] };
  return (
    <View aria-hidden style={[circle, { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' }]}>
      {image ? (
        <OptimizedImage source={{ uri: image }} style={circle} />
      ) : (
        <Typography
          variant={side > SIZE[8] ? 'heading-md-bold' : 'body-base-bold'}
          style={{ color: COLOR.TEXT.BRAND_TEXT }}
        >
          {initialsOf(text)}
        </Typography>
      )}
    </View>
  );
}
