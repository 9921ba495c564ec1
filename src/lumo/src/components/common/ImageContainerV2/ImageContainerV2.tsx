import type { ImageStyle, StyleProp } from 'react-native';

import { sizeStep, useTheme } from '../../../theme';
import OptimizedImage from '../OptimizedImage';

/** A step of the theme's sizes. It may come from the server, and then isn't always one. */
type Step = number | string;

export interface IImageContainerV2Props {
  image?: string;
  stylesConfig?: {
    width?: Step;
    height?: Step;
    marginTop?: Step;
    marginBottom?: Step;
    marginStart?: Step;
    marginEnd?: Step;
    /** A ready style, laid over the steps. */
    image?: StyleProp<ImageStyle>;
  };
}

/** An icon or another small picture, sized in steps of the theme. */
export function ImageContainerV2({ image, stylesConfig = {} }: IImageContainerV2Props) {
  const theme = useTheme();
  const size = {
    width: sizeStep(theme, stylesConfig.width, 3),
    height: sizeStep(theme, stylesConfig.height, 3),
    marginTop: sizeStep(theme, stylesConfig.marginTop, 0),
    marginBottom: sizeStep(theme, stylesConfig.marginBottom, 0),
    marginStart: sizeStep(theme, stylesConfig.marginStart, 0),
    marginEnd: sizeStep(theme, stylesConfig.marginEnd, 0),
  };
  return (
    <OptimizedImage source={{ uri: image }} viewWidth="THIRD" resizeMode="contain" style={[size, stylesConfig.image]} />
  );
}
