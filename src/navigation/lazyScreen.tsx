import { type ComponentType, lazy, Suspense } from 'react';

// In a file of its own, since this one runs at start.
import { LoadingScreen } from './LoadingScreen';
import type { IRoute, IScreenProps } from './routeTable';

/**
 * For a route whose code few customers need: it is fetched when the screen first shows.
 * `getComponent: lazyScreen(() => import('./CredPay').then(({ CredPay }) => CredPay))`
 */
export function lazyScreen(load: () => Promise<ComponentType<IScreenProps>>): IRoute['getComponent'] {
  const Screen = lazy(async () => ({ default: await load() }));
  const LazyScreen = (props: IScreenProps) => (
    <Suspense fallback={<LoadingScreen />}>
      <Screen {...props} />
    </Suspense>
  );
  return () => LazyScreen;
}
