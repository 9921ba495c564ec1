import type { StyleProp, ViewStyle } from 'react-native';

export interface IAnimationPlayerProps {
  /** Address of the animation file. */
  source: { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  style?: StyleProp<ViewStyle>;
  onAnimationFinish?: (isCancelled: boolean) => void;
}
