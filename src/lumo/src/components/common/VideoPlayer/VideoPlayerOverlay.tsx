import { StyleSheet } from 'react-native';

import { MotionView } from '@/platform/motion';

import { PlayButton } from './PlayButton';
import { OVERLAY_COLOR } from './videoConfig';
import { useVideoPlayerContext } from './VideoPlayerProvider';

/** Dims the video behind the button that plays and pauses it. */
export function VideoPlayerOverlay({ show }: { show?: boolean }) {
  const [{ isVideoBuffering }] = useVideoPlayerContext();
  if (!show) return null;
  return (
    // Touches beside the button belong to the player.
    <MotionView pointerEvents="box-none" style={styles.overlay} motion={FADE_IN}>
      {!isVideoBuffering && <PlayButton />}
    </MotionView>
  );
}

const FADE_IN = { animationName: { from: { opacity: 0 } }, animationDuration: 300 } as const;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: OVERLAY_COLOR,
    opacity: 0.7,
  },
});
