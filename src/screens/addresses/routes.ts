import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

// The page draws its own top bar, whose back button has its own way.
const otherOptions = { headerShown: false };

export const routes: readonly IRoute[] = [
  {
    name: 'AddNewAddress',
    getComponent: lazyScreen(() => import('./AddNewAddress').then(({ AddNewAddress }) => AddNewAddress)),
    otherOptions,
  },
  {
    name: 'CheckoutAddressNew',
    getComponent: lazyScreen(() => import('./CheckoutAddressNew').then(({ CheckoutAddressNew }) => CheckoutAddressNew)),
    otherOptions,
  },
];
