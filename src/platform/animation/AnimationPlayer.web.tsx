import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import type * as Player from './BrowserPlayer';
import type { IAnimationPlayerProps } from './types';

const loadPlayer = () => import('./BrowserPlayer');

/**
 * The browser's player fills the box that `style` makes. It weighs half a megabyte, so it comes with the first
 * animation. If it doesn't, the box stays empty, as for a file that is missing.
 */
export function AnimationPlayer({ style, ...rest }: IAnimationPlayerProps) {
  const [player, setPlayer] = useState<typeof Player>();
  const fail = useEffectEvent(() => rest.onAnimationFailure?.('The player could not be loaded.'));
  useEffect(() => void loadPlayer().then(setPlayer, () => fail()), []);
  return (
    <View testID="animation" style={style}>
      {player && <player.BrowserPlayer {...rest} />}
    </View>
  );
}
