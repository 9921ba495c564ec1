/*
 * Describes one route without parameters or header, and adds its name to the route types. The
 * screen's module is imported dynamically, through `lazyScreen`.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    ForceUpdate: undefined;
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'ForceUpdate',
    links: 'closed',
    getComponent: lazyScreen(() => import('./ForceUpdate').then(({ ForceUpdateScreen }) => ForceUpdateScreen)),
    otherOptions: { headerShown: false },
  },
];
