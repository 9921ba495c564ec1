import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IAnimationHandle {
  play: () => void;
  pause: () => void;
}

export interface IAnimationPlayerProps {
  ref?: Ref<IAnimationHandle>;
  /** Address of the animation file. */
  source: { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** How it fills its box. Browsers always show the whole of it. */
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  onAnimationLoaded?: () => void;
  /** Its file, or in a browser the player itself, couldn't be loaded. */
  onAnimationFailure?: (reason: string) => void;
  onAnimationFinish?: (isCancelled: boolean) => void;
}
