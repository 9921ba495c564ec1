/*
 * Shows a picture in a rounded, shadowed square as wide as its parent, or nothing without an
 * address for it.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import { textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';

export interface ITestimonialsCardProps {
  image?: string;
}

/** What a customer says, as a picture. */
export function TestimonialsCard({ image }: ITestimonialsCardProps) {
  // `generateStyles` is a const further down, which works because this line runs at render, after
  // the module has loaded.
  const styles = useThemedStyleSheet(generateStyles);
  const uri = textOf(image);
  if (!uri) return null;
  return (
    <View style={styles.frame}>
      <OptimizedImage source={{ uri }} viewWidth="HALF" style={styles.picture} />
    </View>
  );
}

/**
 * The picture repeats the radius of the frame because the frame doesn't clip its children: without
 * it, square corners would cover the round ones.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: {
      width: '100%',
      aspectRatio: 1,
      marginBottom: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      boxShadow: `0 2px 4px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    picture: { width: '100%', height: '100%', borderRadius: BORDER_RADIUS[2] },
  });
