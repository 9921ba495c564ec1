/*
 * Shows a ring that turns without end over the middle of the video. The outer view fills the
 * parent, lets touches through and speaks to screen readers, while the inner one carries the
 * animation.
 */
import { StyleSheet, View } from 'react-native';

import { MotionView } from '@/platform/motion';

/**
 * Without a `from` the turn begins at the ring's own position. It ends at 360 degrees, which looks
 * the same, so the repeats join without a jump.
 */
const TURN = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** Turns around the place of the play button, so that both can be seen. */
export const LoadingRing = () => (
  <View accessible pointerEvents="none" role="progressbar" aria-label="Loading video" style={styles.place}>
    <MotionView style={styles.ring} motion={TURN} />
  </View>
);

/**
 * The one solid white side makes the turning visible. The radius is half of the width, which makes
 * the box a circle.
 */
const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  ring: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 4,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    borderTopColor: '#fff',
  },
});
