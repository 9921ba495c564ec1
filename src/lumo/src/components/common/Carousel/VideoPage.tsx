import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../CustomPressable';
import MaximizeIcon from '../MaximizeIcon';
import VideoPlayer from '../VideoPlayer';
import { VideoPlayerProvider } from '../VideoPlayer/VideoPlayerProvider';
import { generateStyles } from './Carousel.styles';

interface IVideoPageProps {
  url?: string;
  isActive: boolean;
  onExpand: () => void;
}

export function VideoPage({ url, isActive, onExpand }: IVideoPageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <>
      <VideoPlayerProvider config={{ autoPlay: isActive }}>
        <VideoPlayer uri={url} forceEnd={!isActive} />
      </VideoPlayerProvider>
      <CustomPressable accessibilityLabel="Whole screen" hitSlop={8} style={styles.expand} onPress={onExpand}>
        <MaximizeIcon />
      </CustomPressable>
    </>
  );
}
