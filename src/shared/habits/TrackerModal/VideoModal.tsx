import { View } from 'react-native';

import { CornerBackButton } from '@/lumo/src/components/common/CornerBackButton';
import VideoPlayer from '@/lumo/src/components/common/VideoPlayer';
import { VideoPlayerProvider } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { Scrim } from './frame';
import type { ITrackerModalProps } from './shape';
import { generateStyles } from './TrackerModal.styles';

interface IVideoModalProps extends Pick<ITrackerModalProps, 'videoUrl' | 'thumbnail' | 'config'> {
  actions: { close: () => void };
}

const PLAYBACK = {
  resizeMode: 'cover',
  autoPlay: true,
  loop: true,
  defaultMuted: false,
  hideMuteOption: true,
  showStaticProgressBar: true,
};

export function VideoModal({ videoUrl, thumbnail, config, actions }: IVideoModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BACKGROUND } = useTheme().DLS.COLOR;
  return (
    <Scrim config={config} onDismiss={actions.close}>
      <View style={[styles.videoFrame, config?.videoContainerStyles]}>
        <View style={[styles.videoBox, config?.modalStyles]}>
          <VideoPlayerProvider config={{ ...PLAYBACK, bgColor: BACKGROUND[200] }}>
            <VideoPlayer uri={videoUrl} thumbnailUrl={thumbnail} />
          </VideoPlayerProvider>
          <CornerBackButton onPress={actions.close} />
        </View>
      </View>
    </Scrim>
  );
}
