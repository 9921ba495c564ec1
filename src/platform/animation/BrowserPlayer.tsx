import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

import type { IAnimationPlayerProps } from './types';

/** Where the screen was hidden while its animation loaded, the picture only gets its size once the screen shows. */
const SIZING = { autoResize: true };

export function BrowserPlayer({
  ref,
  source,
  autoPlay,
  loop,
  speed,
  onAnimationLoaded,
  onAnimationFailure,
  onAnimationFinish,
}: Omit<IAnimationPlayerProps, 'style'>) {
  // Otherwise the player fetches its engine from a public host. The installation puts it into public/.
  setWasmUrl('/dotlottie-player.wasm');
  const [player, setPlayer] = useState<DotLottie | null>(null);
  useImperativeHandle(ref, () => ({ play: () => player?.play(), pause: () => player?.pause() }), [player]);

  const tellLoaded = useEffectEvent(() => onAnimationLoaded?.());
  const tellFailure = useEffectEvent((reason: string) => onAnimationFailure?.(reason));
  const tellFinish = useEffectEvent((isCancelled: boolean) => onAnimationFinish?.(isCancelled));
  useEffect(() => {
    player?.addEventListener('load', () => tellLoaded());
    player?.addEventListener('loadError', ({ error }) => tellFailure(error.message));
    player?.addEventListener('complete', () => tellFinish(false));
    for (const end of ['stop', 'pause'] as const) player?.addEventListener(end, () => tellFinish(true));
    // They go with the player.
  }, [player]);

  return (
    <DotLottieReact
      dotLottieRefCallback={setPlayer}
      src={source.uri}
      autoplay={autoPlay}
      loop={loop}
      speed={speed}
      renderConfig={SIZING}
    />
  );
}
