import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    Gallery: undefined;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'Gallery',
    links: {},
    getComponent: lazyScreen(() => import('./Gallery').then(({ Gallery }) => Gallery)),
    otherOptions: { headerShown: false },
  },
];
