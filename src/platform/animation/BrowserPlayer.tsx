import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import LottieView from 'lottie-react-native';

import type { IAnimationPlayerProps } from './types';

export function BrowserPlayer(props: Omit<IAnimationPlayerProps, 'style'>) {
  // Otherwise the player fetches its engine from a public host. The installation puts it into public/.
  setWasmUrl('/dotlottie-player.wasm');
  return <LottieView webStyle={{ width: '100%', height: '100%' }} {...props} />;
}
