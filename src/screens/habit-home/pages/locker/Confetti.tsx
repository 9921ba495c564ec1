/*
 * Plays an animation in a layer above the page. Without settings it is the app's own confetti,
 * played once at normal speed.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { CONFETTI_ANIMATION } from '@/config/animations';
import type { Shaped } from '@/core/shape';
import { AnimationPlayer } from '@/platform/animation';

import type { confettiSettings } from './lockerRecord';

/** Falls over the whole page, and lets every touch through. */
export function Confetti({
  lottie = CONFETTI_ANIMATION,
  width,
  speed = 1,
  loop = false,
}: Shaped<typeof confettiSettings>) {
  // The hook follows changes of the window, so the default width still fits after a rotation.
  const window = useWindowDimensions();
  return (
    <View testID="confetti" style={styles.overlay}>
      <AnimationPlayer
        source={{ uri: lottie }}
        autoPlay
        loop={loop}
        speed={speed}
        resizeMode="contain"
        style={{ width: width ?? window.width, height: '100%' }}
      />
    </View>
  );
}

/**
 * A `width` beyond the window is cut off at the edges, and a smaller one is centred.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden', pointerEvents: 'none' },
});
