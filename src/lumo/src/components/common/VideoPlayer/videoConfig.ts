export interface IVideoConfig {
  autoPlay?: boolean;
  defaultMuted?: boolean;
  loop?: boolean;
  /** "cover", "contain" or "stretch". */
  resizeMode?: string;
  hideOverlay?: boolean;
  hideMuteOption?: boolean;
  /** The host brings a sound button of its own. */
  customSoundIcon?: boolean;
  showStaticProgressBar?: boolean;
  /** Name of the screen that shows the video. */
  from?: string;
  bgColor?: string;
}

export interface IProgressBarConfig {
  color?: string;
  unfilledColor?: string;
}

export const defaultVideoConfig = {
  autoPlay: false,
  // Browsers start a video by themselves only without its sound.
  defaultMuted: true,
  loop: false,
  resizeMode: 'contain',
  hideOverlay: false,
  hideMuteOption: false,
  customSoundIcon: false,
  showStaticProgressBar: false,
  from: '',
} satisfies IVideoConfig;

export const defaultProgressBarConfig = { color: '#FFFFFF', unfilledColor: 'rgba(255, 255, 255, 0.3)' };

/** How long the buttons stay over a playing video, in milliseconds. */
export const HIDE_OVERLAY_TIMEOUT = 3000;
export const OVERLAY_COLOR = 'rgba(0, 0, 0, 0.5)';
