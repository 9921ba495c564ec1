/*
 * Stacks the video and all that lies on it: thumbnail, touch area, overlay, sound button, progress
 * bar, and the ring or the failure message. Playback state lives in the context. Events of the
 * video become actions there, and the new state comes back down to the video as props. Only the
 * failure, the number of tries and the final end are kept here. Later children lie above earlier
 * ones, so their order decides what can be seen and touched.
 */
import { noop } from 'es-toolkit';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';

import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../CustomPressable';
import OptimizedImage from '../OptimizedImage';
import { LoadingRing } from './LoadingRing';
import { MuteUnMuteButton } from './MuteUnMuteButton';
import type { IVideoHandle } from './PlatformVideo';
import { ProgressBar } from './ProgressBar';
import { defaultProgressBarConfig } from './videoConfig';
import { VideoFailure } from './VideoFailure';
import { videoPlayerStylesGenerator } from './VideoPlayer.styles';
import { VideoPlayerOverlay } from './VideoPlayerOverlay';
import { useVideoPlayerContext } from './VideoPlayerProvider';
import { VideoWrapper } from './VideoWrapper';

export interface IVideoPlayerProps {
  uri?: string;
  /** Shown while the video is paused. */
  thumbnailUrl?: string;
  /** Ends the video when it becomes true, as if it had come to its end. */
  forceEnd?: boolean;
  /** A touch of the video beside its buttons. */
  onPress?: () => void;
}

/** After the jump to the start, so that the first picture is there when the video stops. */
const PAUSE_AFTER_END = 400;

/** Plays a video in a box as large as its parent, inside a `VideoPlayerProvider` of its own. */
export function VideoPlayer({ uri, thumbnailUrl, forceEnd = false, onPress = noop }: IVideoPlayerProps) {
  const [state, actions] = useVideoPlayerContext();
  const { config, progressBarConfig, duration } = state;
  const styles = useThemedStyleSheet(videoPlayerStylesGenerator, { bgColor: config.bgColor });
  // A ref, because nothing on the screen depends on it. Once true it stays true, and later ends
  // leave the video where it is.
  const isOverForGood = useRef(false);
  // Holds the address and not a mere flag, so a new `uri` doesn't show the failure of the old one.
  const [failedUri, setFailedUri] = useState<string>();
  // Used as the key of the video: a new number makes React drop the old one and mount another,
  // which loads from the beginning.
  const [tries, setTries] = useState(1);

  // A full-screen video that is forced to end is paused at once where it stands, and the flag set
  // here makes this same call return before the jump. Any other video goes back to 0 and, without
  // `loop`, pauses a little later. Without a handle there is nothing to rewind.
  function handleOnVideoEnd(video: IVideoHandle | null) {
    if (forceEnd && config.from === SCREENS.FULLSCREEN_VIDEO) {
      isOverForGood.current = true;
      actions.pauseVideo();
    }
    if (!video || isOverForGood.current) return;
    video.seek(0);
    if (!config.loop) setTimeout(actions.pauseVideo, PAUSE_AFTER_END);
  }

  // The loaded state lives in the provider and outlasts the new mount, so it has to be reset by
  // hand. Otherwise no ring would show while the video loads again.
  function tryAgain(): void {
    setFailedUri(undefined);
    setTries(tries + 1);
    actions.setIsVideoLoaded(false);
  }

  // Stands after the hooks, which have to run on each render, with an address or without.
  if (!uri) return null;
  return (
    <View style={styles.container}>
      <VideoWrapper
        key={tries}
        uri={uri}
        thumbnailUrl={thumbnailUrl}
        forceEnd={forceEnd}
        state={state}
        actions={{
          handleOnVideoEnd,
          setIsVideoLoaded: actions.setIsVideoLoaded,
          handleVideoBuffer: ({ isBuffering }) => actions.setIsVideoBuffering(isBuffering),
          handleOnLoad: ({ duration: length = 0 }) => actions.setDuration(length),
          // Until the length is known it is 0, and the division would give NaN or Infinity. With 4
          // seconds, 1 second played gives 0.25.
          handleOnProgress: ({ currentTime = 0 }) => actions.setProgress(duration > 0 ? currentTime / duration : 0),
          handleOnError: () => setFailedUri(uri),
        }}
      />
      {state.isPaused && (
        <OptimizedImage source={{ uri: thumbnailUrl }} viewWidth="FULL" style={StyleSheet.absoluteFill} />
      )}
      <CustomPressable
        accessibilityLabel="Video"
        activeOpacity={1}
        style={StyleSheet.absoluteFill}
        onPress={() => {
          // The host is told first. The overlay's state changes even where `hideOverlay` keeps it
          // from being drawn.
          onPress();
          actions.toggleShowOverlay();
        }}
      />
      <VideoPlayerOverlay show={!config.hideOverlay && state.showOverlay} />
      {!config.hideMuteOption && !config.customSoundIcon && <MuteUnMuteButton />}
      {config.showStaticProgressBar && (
        <ProgressBar progress={state.progress} {...defaultProgressBarConfig} {...progressBarConfig} />
      )}
      {failedUri === uri ? (
        <VideoFailure onRetry={tryAgain} />
      ) : (
        (!state.isVideoLoaded || state.isVideoBuffering) && <LoadingRing />
      )}
    </View>
  );
}
