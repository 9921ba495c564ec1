/*
 * Moves a tilted gradient band across the window from left to right in an endless loop with a
 * short rest, or renders nothing when reduced motion is on.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { MotionView, useReducedMotion } from '@/platform/motion';

const SHINE = ['#FFFFFF00', '#FFFFFFE6', '#FFFFFF00'] as const;
const BAND_WIDTH = 96;
const TILT = 20;
const SWEEP = 1000;
const PAUSE = 100;

/** A see-through band of light that sweeps over a window of this size. */
export function FocusShimmer({ width, height }: { width: number; height: number }) {
  const isStill = useReducedMotion();
  if (isStill) return null;
  // Half the lean of the tilted band plus one and a half band widths, enough to start and end
  // outside. At a height of 200 that is about 36 + 144 = 180.
  const overhang = (Math.tan((TILT * Math.PI) / 180) * height) / 2 + BAND_WIDTH * 1.5;
  const at = (x: number) => ({ transform: [{ translateX: x }, { rotate: `${TILT}deg` }] });
  const [start, end] = [at(-overhang), at(width + overhang)];
  // The sweep ends at 1000 of 1100 ms, or 91%, and the band waits there unseen.
  const sweep = {
    animationName: { from: start, [`${Math.round((100 * SWEEP) / (SWEEP + PAUSE))}%`]: end, to: end },
    animationDuration: SWEEP + PAUSE,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as const;
  return (
    <MotionView style={styles.band} motion={sweep}>
      <LinearGradient colors={SHINE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
    </MotionView>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: '-50%', left: -BAND_WIDTH / 2, width: BAND_WIDTH, height: '200%', opacity: 0.4 },
});
