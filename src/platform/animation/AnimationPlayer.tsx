import LottieView from 'lottie-react-native';

import type { IAnimationPlayerProps } from './types';

/** Plays an animation file (Lottie). */
export function AnimationPlayer(props: IAnimationPlayerProps) {
  return <LottieView testID="animation" {...props} />;
}
