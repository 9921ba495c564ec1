/*
 * Declares the wallet's four screens twice: as types, for the parameters each one takes, and as
 * table entries, for how each is loaded, linked and headed. A screen's name has to be the same in
 * both places.
 */
import { type Sent, text } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

/**
 * This merges the wallet's entries into the shared interface. The imports inside typeof are types
 * alone, so they load no screen module.
 */
declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    /**
     * A value of undefined means that the screen takes no parameters.
     */
    WalletInternal: undefined;
    WalletRecharge: Sent<typeof import('./WalletRecharge/startingAmount').rechargeParams>;
    WalletPayments: Sent<typeof import('./WalletPayments/WalletPayments').params>;
    WalletPaymentInterstitial: Sent<typeof import('./WalletPaymentInterstitial/WalletPaymentInterstitial').params>;
  }
}

/**
 * Each dynamic import waits until its loader function is called, and then picks the component out
 * of the module by its exported name.
 */
export const routes: readonly IRoute[] = [
  {
    name: 'WalletInternal',
    links: {},
    getComponent: lazyScreen(() =>
      import('./WalletInternal/WalletInternal').then(({ WalletInternal }) => WalletInternal),
    ),
    place: 'both',
    otherOptions: { headerShown: false },
  },
  {
    name: 'WalletRecharge',
    links: { rechargeAmount: text },
    getComponent: lazyScreen(() =>
      import('./WalletRecharge/WalletRecharge').then(({ WalletRecharge }) => WalletRecharge),
    ),
    place: 'both',
    header: { title: 'Wallet', haveBackIcon: true },
  },
  {
    name: 'WalletPayments',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./WalletPayments/WalletPayments').then(({ WalletPayments }) => WalletPayments),
    ),
    header: { title: 'Add Money', haveBackIcon: true },
  },
  {
    name: 'WalletPaymentInterstitial',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./WalletPaymentInterstitial/WalletPaymentInterstitial').then(
        ({ WalletPaymentInterstitial }) => WalletPaymentInterstitial,
      ),
    ),
    otherOptions: { headerShown: false },
  },
];
