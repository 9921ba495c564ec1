import { type ComponentType, createElement, type FunctionComponent, useState } from 'react';

import { lazyCode, useLazyCode } from './lazyCode';

/**
 * A heavy or rare part of something else. It draws nothing until its code is there; after a failure its next mount
 * tries again. `const Chart = lazyView(() => import('./Chart').then(({ Chart }) => Chart))`
 */
export function lazyView<Props extends object>(load: () => Promise<ComponentType<Props>>): FunctionComponent<Props> {
  const view = lazyCode(load);
  return function LazyView(props: Props) {
    const { code } = useLazyCode(view);
    return code ? createElement(code, props) : null;
  };
}

/**
 * A line of a feature's `mounts`: a gate that leaves its view alone until `useIsShown` first says yes. From then on the
 * view stays and decides itself, so that it can slide out. After a failure the next yes tries again.
 * `FocusOverlay: lazyOverlay(useHasFocusNudge, () => import('./FocusOverlay').then(({ FocusOverlay }) => FocusOverlay))`
 */
export function lazyOverlay(useIsShown: () => boolean, load: () => Promise<ComponentType>): () => ComponentType {
  const view = lazyCode(load);
  function OverlayGate() {
    const isShown = useIsShown();
    const [hasBeenShown, setHasBeenShown] = useState(false);
    if (isShown && !hasBeenShown) setHasBeenShown(true);
    const { code } = useLazyCode(view, isShown);
    return code && hasBeenShown ? createElement(code) : null;
  }
  return () => OverlayGate;
}
