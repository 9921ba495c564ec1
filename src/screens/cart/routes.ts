import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'Cart',
    place: 'both',
    getComponent: lazyScreen(() => import('./CartScreen/CartScreen').then(({ CartScreen }) => CartScreen)),
    header: { title: 'Cart', haveBackIcon: true },
  },
];
