import { StyleSheet, View } from 'react-native';

import { VideoWrapper } from '@/lumo/src/components/common/VideoPlayer';
import { useTheme } from '@/lumo/src/theme';

interface IBackgroundVideoPlayerProps {
  uri?: string;
  resizeMode?: string;
  loop?: boolean;
}

/** A video without sound or buttons, which fills what it stands in. */
export function BackgroundVideoPlayer({ uri, resizeMode = 'cover', loop = true }: IBackgroundVideoPlayerProps) {
  const { DIVIDERS } = useTheme().DLS.COLOR;
  return (
    <View pointerEvents="none" style={[styles.box, { backgroundColor: DIVIDERS.LIGHT }]} testID="backgroundVideo">
      <VideoWrapper uri={uri} state={{ isMuted: true, config: { loop, resizeMode } }} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, overflow: 'hidden' } });
