import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    Cart: Sent<typeof import('./CartScreen/useCartScreen').routeParams> & {
      isBuyTriggered?: boolean;
      appointmentID?: string;
    };
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'Cart',
    links: { analyticsSource: text, source: text },
    place: 'both',
    getComponent: lazyScreen(() => import('./CartScreen/CartScreen').then(({ CartScreen }) => CartScreen)),
    header: { title: 'Cart', haveBackIcon: true },
  },
];
