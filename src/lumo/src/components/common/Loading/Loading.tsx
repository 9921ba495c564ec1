import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { LOADER_ANIMATION } from '@/config/animations';
import { AnimationPlayer } from '@/platform/animation';

import { useShortWait } from '../../../hooks';
import { useTheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import AppModal from '../AppModal';

interface ILoadingProps {
  isLoading: boolean;
  /** Where another press does no harm. A call can take a minute to fail, so after a while the customer may leave. */
  mayLeave?: boolean;
}

/** Covers the whole screen while the app works on something that the customer must wait for. */
export function Loading({ isLoading, mayLeave = false }: ILoadingProps) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const isShort = useShortWait(isLoading);
  const isCovering = isLoading && (isShort || !mayLeave);
  return (
    <>
      <AppModal visible={isCovering} position="center" backdropColor={convertHexToRGBA(NEUTRALS.BLACK, 0.5)}>
        <Ring />
      </AppModal>
      {isLoading && !isCovering && (
        <View pointerEvents="none" style={styles.open}>
          <ActivityIndicator accessibilityLabel="Loading" size="large" color={PRIMARY[500]} style={styles.middle} />
        </View>
      )}
    </>
  );
}

/** On a slow line, where the wait is longest, the animation's own file comes late or never. */
function Ring() {
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const [isPlaying, setIsPlaying] = useState(false);
  return (
    <View>
      <AnimationPlayer
        source={{ uri: LOADER_ANIMATION }}
        autoPlay
        loop
        speed={1}
        style={styles.animation}
        onAnimationLoaded={() => setIsPlaying(true)}
      />
      {!isPlaying && (
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={WHITE} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Most of the animation's canvas is empty. Its middle is the screen's, whatever hangs over the edges.
  animation: { width: 600, aspectRatio: 1 },
  // Pages put it before their content.
  open: { ...StyleSheet.absoluteFill, zIndex: 1 },
  middle: { flex: 1 },
});
