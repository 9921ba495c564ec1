import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import LottieView from 'lottie-react-native';
import { View } from 'react-native';

import type { IAnimationPlayerProps } from './types';

/** The browser's player fills the box that `style` makes. */
export function AnimationPlayer({ style, ...rest }: IAnimationPlayerProps) {
  // Otherwise the player fetches its engine from a public host. The installation puts it into public/.
  setWasmUrl('/dotlottie-player.wasm');
  return (
    <View testID="animation" style={style}>
      <LottieView webStyle={{ width: '100%', height: '100%' }} {...rest} />
    </View>
  );
}
