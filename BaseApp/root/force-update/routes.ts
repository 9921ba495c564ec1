import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'ForceUpdate',
    getComponent: lazyScreen(() => import('./ForceUpdate').then(({ ForceUpdateScreen }) => ForceUpdateScreen)),
    otherOptions: { headerShown: false },
  },
];
