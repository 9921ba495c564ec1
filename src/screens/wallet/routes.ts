import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'WalletInternal',
    getComponent: lazyScreen(() =>
      import('./WalletInternal/WalletInternal').then(({ WalletInternal }) => WalletInternal),
    ),
    place: 'both',
    otherOptions: { headerShown: false },
  },
  {
    name: 'WalletRecharge',
    getComponent: lazyScreen(() =>
      import('./WalletRecharge/WalletRecharge').then(({ WalletRecharge }) => WalletRecharge),
    ),
    place: 'both',
    header: { title: 'Wallet', haveBackIcon: true },
  },
  {
    name: 'WalletPayments',
    getComponent: lazyScreen(() =>
      import('./WalletPayments/WalletPayments').then(({ WalletPayments }) => WalletPayments),
    ),
    header: { title: 'Add Money', haveBackIcon: true },
  },
  {
    name: 'WalletPaymentInterstitial',
    getComponent: lazyScreen(() =>
      import('./WalletPaymentInterstitial/WalletPaymentInterstitial').then(
        ({ WalletPaymentInterstitial }) => WalletPaymentInterstitial,
      ),
    ),
    otherOptions: { headerShown: false },
  },
];
