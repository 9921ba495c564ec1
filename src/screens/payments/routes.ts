/*
 * Registers the payment screens in the app's route table and types the parameters each one takes.
 * A route's name ties the two halves together: it is a key of the merged interface and the name of
 * an entry in the array. Each screen module is imported inside a callback, so its code loads on
 * demand and not together with this table.
 */
import { type Sent } from '@/core/shape';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

/**
 * Merged into the app-wide interface. The typeof import(...) queries exist for the type checker
 * alone and load no screen at run time, so the screens stay lazy. A new route needs a key here and
 * an entry in the array below.
 */
declare module '@/core/navigation/routeParams' {
  interface IRouteParams {
    CheckoutPayment: Sent<typeof import('./CheckoutPayment/shapes').routeParams>;
    CardPayment: Sent<typeof import('./CardPayment/CardPayment').params>;
    /** The payment method's own record travels on with its terms. */
    NoCostEmiPayment: Omit<Sent<typeof import('./NoCostEmiPayment/CardPayment').params>, 'emi'> & { emi?: object };
    NetBankingPayment: Sent<typeof import('./NetBankingPayment/NetBankingPayment').params>;
    CredPay: Sent<typeof import('./waiting/CredPay').params>;
    PaymentLoading: Sent<typeof import('./waiting/PaymentLoading').params>;
    OrderProcessing: Sent<typeof import('./OrderProcessing/OrderProcessing').params>;
  }
}

/**
 * CheckoutPayment alone answers links with a function, which sends the reader to
 * PaymentInterstitial; the other six are 'closed'. The last three hide their header and so offer
 * no back icon, and OrderProcessing also turns off the swipe back.
 */
export const routes: readonly IRoute[] = [
  {
    name: 'CheckoutPayment',
    // Whoever comes from outside may have no address yet, or no login.
    links: (_, readLink) => readLink('PaymentInterstitial', {}),
    getComponent: lazyScreen(() => import('./CheckoutPayment/Payment').then(({ Payment }) => Payment)),
    header: { title: 'Payment', haveBackIcon: true },
  },
  {
    name: 'CardPayment',
    links: 'closed',
    getComponent: lazyScreen(() => import('./CardPayment/CardPayment').then(({ CardPayment }) => CardPayment)),
    header: { title: 'Pay by Card', haveBackIcon: true },
  },
  {
    name: 'NoCostEmiPayment',
    links: 'closed',
    getComponent: lazyScreen(() => import('./NoCostEmiPayment/CardPayment').then(({ CardPayment }) => CardPayment)),
    header: { title: 'No Cost EMI', haveBackIcon: true },
  },
  {
    name: 'NetBankingPayment',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./NetBankingPayment/NetBankingPayment').then(({ NetBankingPayment }) => NetBankingPayment),
    ),
    header: { title: 'Net Banking', haveBackIcon: true },
  },
  {
    name: 'CredPay',
    links: 'closed',
    getComponent: lazyScreen(() => import('./waiting/CredPay').then(({ CredPay }) => CredPay)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PaymentLoading',
    links: 'closed',
    getComponent: lazyScreen(() => import('./waiting/PaymentLoading').then(({ PaymentLoading }) => PaymentLoading)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'OrderProcessing',
    links: 'closed',
    getComponent: lazyScreen(() =>
      import('./OrderProcessing/OrderProcessing').then(({ OrderProcessing }) => OrderProcessing),
    ),
    otherOptions: { headerShown: false, gestureEnabled: false },
  },
];
