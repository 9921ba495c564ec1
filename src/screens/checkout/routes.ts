import type { ParamsOf } from '@/core/navigation/routeParams';
import { type Sent, text, table } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    CheckoutInterstitial: undefined;
    PaymentInterstitial: Sent<typeof import('./interstitials/PaymentInterstitial').routeParams> &
      ParamsOf<'CheckoutPayment'> & { isBuyNowOneClickFlow?: boolean; fromScreen?: string };
    ATCInterstitial: Sent<typeof import('./interstitials/ATCInterstitial').routeParams>;
    /** The opener passes all that its own row shows. */
    ApplyCouponCode: Omit<Sent<typeof import('./coupons/useCouponScreen').routeParams>, 'couponMethodProps'> & {
      couponMethodProps?: object;
      checkoutConfigCoupons?: unknown;
      prescriptionAvailable?: boolean;
    };
  }
}

export const routes: readonly IRoute[] = [
  {
    name: 'CheckoutInterstitial',
    links: {},
    getComponent: lazyScreen(() =>
      import('./interstitials/CheckoutInterstitial').then(({ CheckoutInterstitial }) => CheckoutInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PaymentInterstitial',
    links: {},
    getComponent: lazyScreen(() =>
      import('./interstitials/PaymentInterstitial').then(({ PaymentInterstitial }) => PaymentInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'ATCInterstitial',
    links: { products: table(text), coupon: text, source: text },
    getComponent: lazyScreen(() =>
      import('./interstitials/ATCInterstitial').then(({ ATCInterstitial }) => ATCInterstitial),
    ),
    otherOptions: { headerShown: false },
  },
  {
    name: 'ApplyCouponCode',
    links: {},
    getComponent: lazyScreen(() =>
      import('./coupons/ApplyCouponCodeScreen').then(({ ApplyCouponCodeScreen }) => ApplyCouponCodeScreen),
    ),
    otherOptions: { headerShown: false },
  },
];
