/*
 * Keeps the playback state of one video player and hands it down through a context, paired with
 * the actions that change it. An action works out a partial change from the state at that moment,
 * which is then merged over it, so several in a row build on one another. Two effects do the rest:
 * one starts the video when `autoPlay` is or becomes true, the other hides the overlay some time
 * into playing.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';

import { defaultVideoConfig, HIDE_OVERLAY_TIMEOUT, type IProgressBarConfig, type IVideoConfig } from './videoConfig';

interface IPlayback {
  isPaused: boolean;
  isMuted: boolean;
  showOverlay: boolean;
  isVideoBuffering: boolean;
  /** True from the first picture on. */
  isVideoLoaded: boolean;
  /** The part that was played, from 0 to 1. */
  progress: number;
  /** In seconds. */
  duration: number;
}

export interface IVideoPlayerState extends IPlayback {
  config: IVideoConfig;
  progressBarConfig: IProgressBarConfig;
}

/**
 * Returns just the fields that change. An empty object leaves the values as they are.
 */
type Change = (playback: IPlayback) => Partial<IPlayback>;

/**
 * Leaves the overlay alone: its button stays until the timer in the provider hides it.
 */
const play: Change = () => ({ isPaused: false });
/** Who pauses gets the button that plays on. */
const pause: Change = ({ isPaused }) => (isPaused ? {} : { isPaused: true, showOverlay: true });

/**
 * The toggles read the state they are applied to and not that of the last render, so two quick
 * presses cancel each other out.
 */
const createActions = (apply: (change: Change) => void) => ({
  playVideo: () => apply(play),
  pauseVideo: () => apply(pause),
  togglePlayVideo: () => apply((playback) => (playback.isPaused ? play : pause)(playback)),
  toggleShowOverlay: () => apply(({ showOverlay }) => ({ showOverlay: !showOverlay })),
  toggleMute: () => apply(({ isMuted }) => ({ isMuted: !isMuted })),
  setIsVideoBuffering: (isVideoBuffering: boolean) => apply(() => ({ isVideoBuffering })),
  setIsVideoLoaded: (isVideoLoaded: boolean) => apply(() => ({ isVideoLoaded })),
  setProgress: (progress: number) => apply(() => ({ progress })),
  setDuration: (duration: number) => apply(() => ({ duration })),
});

type IVideoPlayerActions = ReturnType<typeof createActions>;

/**
 * Null means that there is no provider above, which the hook below turns into an error.
 */
const VideoPlayerContext = createContext<readonly [IVideoPlayerState, IVideoPlayerActions] | null>(null);

export interface IVideoPlayerProviderProps {
  children?: ReactNode;
  config?: IVideoConfig;
  progressBarConfig?: IProgressBarConfig;
}

/** What one video player knows and can do. Buttons that the host puts beside the player steer it from here. */
export function VideoPlayerProvider({
  children,
  config: ownConfig,
  progressBarConfig = {},
}: IVideoPlayerProviderProps) {
  // Built anew on each render, so a change by the host counts at once. A key that the host passes
  // as undefined still replaces its default.
  const config: IVideoConfig = { ...defaultVideoConfig, ...ownConfig };
  // The config is read here for the first render only: a later change of `defaultMuted` does
  // nothing. A video that doesn't start by itself begins with the overlay, so that its play button
  // can be seen.
  const [playback, setPlayback] = useState<IPlayback>({
    isPaused: !config.autoPlay,
    isMuted: !!config.defaultMuted,
    showOverlay: !config.autoPlay,
    isVideoBuffering: false,
    isVideoLoaded: false,
    progress: 0,
    duration: 0,
  });
  // Hosts call them from effects: they stay the same for as long as the player is there.
  const [actions] = useState(() =>
    createActions((change) => setPlayback((current) => ({ ...current, ...change(current) }))),
  );
  // Taken out as plain values for the effects below. `config` is a new object each time and would
  // set an effect off on each render.
  const { autoPlay } = config;
  const { isPaused, showOverlay } = playback;

  // Only starts the video. When `autoPlay` becomes false, nothing is paused here.
  useEffect(() => {
    if (autoPlay) actions.playVideo();
  }, [autoPlay, actions]);

  // Counts only while the video plays with its overlay shown. A pause or a touch that hides the
  // overlay clears the timer, so a paused video keeps its button. Progress reports don't start the
  // count again, since the effect depends on these two values alone.
  useEffect(() => {
    if (isPaused || !showOverlay) return;
    const hide = () => setPlayback((current) => ({ ...current, showOverlay: false }));
    const timer = setTimeout(hide, HIDE_OVERLAY_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isPaused, showOverlay]);

  return (
    <VideoPlayerContext value={[{ ...playback, config, progressBarConfig }, actions]}>{children}</VideoPlayerContext>
  );
}

export function useVideoPlayerContext() {
  const context = useContext(VideoPlayerContext);
  if (!context) throw new Error('useVideoPlayerContext must be used within a VideoPlayerProvider');
  return context;
}
