import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';

import OptimizedImage from '../OptimizedImage';

export interface IVideoHandle {
  seek: (seconds: number) => void;
}

export interface IPlatformVideoProps {
  ref?: Ref<IVideoHandle>;
  uri: string;
  isPaused: boolean;
  isMuted: boolean;
  isRepeated: boolean;
  fit: 'contain' | 'cover' | 'fill';
  /** Picture that is shown until the video has one. */
  poster?: string;
  onReadyForDisplay: () => void;
  /** In seconds, like all times here. */
  onLoad: (duration: number) => void;
  onProgress: (currentTime: number) => void;
  onBuffer: (isBuffering: boolean) => void;
  onEnd: () => void;
  /** It can't be had, or not the rest of it. */
  onError: () => void;
}

/** A video without any buttons, on phones. It plays with sound even when the phone is set to silent. */
export function PlatformVideo({ ref, uri, isPaused, isMuted, isRepeated, fit, poster, ...on }: IPlatformVideoProps) {
  const [hasPicture, setHasPicture] = useState(false);
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.keepScreenOnWhilePlaying = false;
  });

  useImperativeHandle(ref, () => ({ seek: (seconds) => void (player.currentTime = seconds) }), [player]);
  useEffect(() => {
    Object.assign(player, { muted: isMuted, loop: isRepeated });
  }, [player, isMuted, isRepeated]);
  useEffect(() => {
    if (isPaused) return player.pause();
    player.play();
    // The phone pauses it when the app leaves the front, and leaves it at that.
    const changes = AppState.addEventListener('change', (state) => state === 'active' && player.play());
    return () => changes.remove();
  }, [player, isPaused]);

  // Android holds the screen from the moment this is true, playing or not, and can't take back a second true.
  const isHeard = !isMuted && !isPaused;
  useEffect(() => {
    Object.assign(player, { keepScreenOnWhilePlaying: isHeard });
  }, [player, isHeard]);

  useEventListener(player, 'sourceLoad', ({ duration }) => on.onLoad(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => on.onProgress(currentTime));
  useEventListener(player, 'playToEnd', () => on.onEnd());
  useEventListener(player, 'statusChange', ({ status }) => {
    // Until there is a picture it loads; after that it waits for more.
    if (hasPicture) on.onBuffer(status === 'loading');
    if (status === 'error') on.onError();
  });

  return (
    <View style={StyleSheet.absoluteFill}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit={fit}
        // The other kind of surface ignores round corners and what lies above it.
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => {
          setHasPicture(true);
          on.onReadyForDisplay();
        }}
      />
      {!hasPicture && <OptimizedImage source={{ uri: poster }} viewWidth="FULL" style={StyleSheet.absoluteFill} />}
    </View>
  );
}
