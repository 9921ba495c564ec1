/*
 * Shows one picture whole, without cropping, in a frame that takes the host's width and sets its
 * own height.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '../OptimizedImage';

/** Width over height of a product's pictures and videos. */
export const MEDIA_ASPECT_RATIO = 4 / 3;

export function CarouselItem({ image }: { image?: string }) {
  if (!image) return null;
  return (
    <View style={styles.frame}>
      <OptimizedImage source={{ uri: image }} viewWidth="FULL" resizeMode="contain" style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * The picture is laid absolutely and adds no height, so the ratio must: 400 wide gives 300 high.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: MEDIA_ASPECT_RATIO },
});
