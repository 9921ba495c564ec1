import { type ComponentType, createElement } from 'react';

import { lazyCode, useLazyCode } from '@/core/lazy';

// In a file of its own, since this one runs at start.
import { LoadingScreen, UnloadedScreen } from './LoadingScreen';
import type { IRoute, IScreenProps } from './routeTable';

/**
 * A screen, in the stack or as a tab, whose code is fetched when it first shows.
 * `getComponent: lazyScreen(() => import('./CredPay').then(({ CredPay }) => CredPay))`
 *
 * `isTransparent` is for a screen through which the one below it shows.
 */
export function lazyScreen(
  load: () => Promise<ComponentType<IScreenProps>>,
  { isTransparent = false } = {},
): IRoute['getComponent'] {
  const screen = lazyCode(load);
  function LazyScreen(props: IScreenProps) {
    const { code, hasFailed, retry } = useLazyCode(screen);
    if (code) return createElement(code, props);
    return hasFailed ? <UnloadedScreen onRetry={retry} /> : <LoadingScreen isTransparent={isTransparent} />;
  }
  return Object.assign(() => LazyScreen, { load: screen.load });
}
