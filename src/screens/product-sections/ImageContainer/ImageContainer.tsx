/*
 * Turns steps of the theme's size scale into the style of a picture.
 */
import { mapValues } from 'es-toolkit';
import type { ImageStyle } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { type SizeStep, useTheme } from '@/lumo/src/theme';

/**
 * The measures that are given as steps rather than as lengths.
 */
type Measure = 'width' | 'height' | 'marginTop' | 'marginBottom' | 'marginStart' | 'marginEnd';

export interface IImageContainerProps {
  image?: string;
  /** `image` is laid over the measures. */
  stylesConfig?: Partial<Record<Measure, SizeStep>> & { image?: ImageStyle };
}

/** A small picture, measured in steps of the theme's sizes. */
export function ImageContainer({ image, stylesConfig = {} }: IImageContainerProps) {
  const { SIZE } = useTheme().DLS;
  const { width = 3, height = 3, marginTop = 0, marginBottom = 0, marginStart = 0, marginEnd = 0 } = stylesConfig;
  // Steps are keys of SIZE: { width: 5 } gives a width of SIZE[5], while the height keeps its
  // default of SIZE[3] and the margins theirs of SIZE[0].
  const measures = mapValues({ width, height, marginTop, marginBottom, marginStart, marginEnd }, (step) => SIZE[step]);
  return <OptimizedImage source={{ uri: image }} viewWidth="FULL" style={[measures, stylesConfig.image]} />;
}
