import { type Sent } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    /** Openers also pass what the screen has no use for. */
    AddNewAddress: Sent<typeof import('./AddNewAddress/addressPageParams').addressPageParams> & {
      showTitle?: boolean;
      productDetails?: unknown;
    };
    CheckoutAddressNew: Sent<typeof import('./CheckoutAddressNew/Address').checkoutAddressParams> &
      Sent<typeof import('./CheckoutAddressNew/Address').forPayment>;
  }
}

// The page draws its own top bar, whose back button has its own way.
const otherOptions = { headerShown: false };

export const routes: readonly IRoute[] = [
  {
    name: 'AddNewAddress',
    links: () => ({ name: 'AddNewAddress', params: { haveBackIcon: true } }),
    getComponent: lazyScreen(() => import('./AddNewAddress').then(({ AddNewAddress }) => AddNewAddress)),
    otherOptions,
  },
  {
    name: 'CheckoutAddressNew',
    // It chooses an address for the order.
    links: (fields, readLink) => readLink('CheckoutInterstitial', fields),
    getComponent: lazyScreen(() => import('./CheckoutAddressNew').then(({ CheckoutAddressNew }) => CheckoutAddressNew)),
    otherOptions,
  },
];
