/*
 * Shows a video with a button over its corner. `isActive` steers the player twice: it sets
 * `autoPlay` in the provider's config, and its opposite is passed as `forceEnd`.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../CustomPressable';
import MaximizeIcon from '../MaximizeIcon';
import VideoPlayer from '../VideoPlayer';
import { VideoPlayerProvider } from '../VideoPlayer/VideoPlayerProvider';
import { generateStyles } from './Carousel.styles';

interface IVideoPageProps {
  url?: string;
  isActive: boolean;
  /**
   * Without it, or with 0, the page fills its host by `flex`, which needs a host with a height.
   */
  aspectRatio?: number;
  onExpand: () => void;
}

export function VideoPage({ url, isActive, aspectRatio, onExpand }: IVideoPageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={aspectRatio ? { aspectRatio } : styles.video}>
      <VideoPlayerProvider config={{ autoPlay: isActive }}>
        <VideoPlayer uri={url} forceEnd={!isActive} />
      </VideoPlayerProvider>
      <CustomPressable accessibilityLabel="Whole screen" hitSlop={8} style={styles.expand} onPress={onExpand}>
        <MaximizeIcon />
      </CustomPressable>
    </View>
  );
}
