import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'CheckoutInterstitial',
    getComponent: lazyScreen(() =>
      import('./interstitials/CheckoutInterstitial').then(({ CheckoutInterstitial }) => CheckoutInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PaymentInterstitial',
    getComponent: lazyScreen(() =>
      import('./interstitials/PaymentInterstitial').then(({ PaymentInterstitial }) => PaymentInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'ATCInterstitial',
    getComponent: lazyScreen(() =>
      import('./interstitials/ATCInterstitial').then(({ ATCInterstitial }) => ATCInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'ApplyCouponCode',
    getComponent: lazyScreen(() =>
      import('./coupons/ApplyCouponCodeScreen').then(({ ApplyCouponCodeScreen }) => ApplyCouponCodeScreen),
    ),
    otherOptions: { headerShown: false },
  },
];
