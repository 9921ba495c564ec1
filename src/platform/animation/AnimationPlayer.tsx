import LottieView from 'lottie-react-native';
import type { Ref } from 'react';

import type { IAnimationPlayerProps } from './types';

/** Plays an animation file (Lottie). */
export function AnimationPlayer({ ref, ...props }: IAnimationPlayerProps) {
  // The kit's own type of the reference wants all of its player, of which the handle is a part.
  return <LottieView testID="animation" {...props} ref={ref as Ref<LottieView>} />;
}
