import { lazyScreen } from '@/navigation/lazyScreen';
import type { IRoute } from '@/navigation/routeTable';

export const routes: readonly IRoute[] = [
  {
    name: 'CheckoutPayment',
    getComponent: lazyScreen(() => import('./CheckoutPayment/Payment').then(({ Payment }) => Payment)),
    header: { title: 'Payment', haveBackIcon: true },
  },
  {
    name: 'CardPayment',
    getComponent: lazyScreen(() => import('./CardPayment/CardPayment').then(({ CardPayment }) => CardPayment)),
    header: { title: 'Pay by Card', haveBackIcon: true },
  },
  {
    name: 'NoCostEmiPayment',
    getComponent: lazyScreen(() => import('./NoCostEmiPayment/CardPayment').then(({ CardPayment }) => CardPayment)),
    header: { title: 'No Cost EMI', haveBackIcon: true },
  },
  {
    name: 'NetBankingPayment',
    getComponent: lazyScreen(() =>
      import('./NetBankingPayment/NetBankingPayment').then(({ NetBankingPayment }) => NetBankingPayment),
    ),
    header: { title: 'Net Banking', haveBackIcon: true },
  },
  {
    name: 'CredPay',
    getComponent: lazyScreen(() => import('./waiting/CredPay').then(({ CredPay }) => CredPay)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'PaymentLoading',
    getComponent: lazyScreen(() => import('./waiting/PaymentLoading').then(({ PaymentLoading }) => PaymentLoading)),
    otherOptions: { headerShown: false },
  },
  {
    name: 'OrderProcessing',
    getComponent: lazyScreen(() =>
      import('./OrderProcessing/OrderProcessing').then(({ OrderProcessing }) => OrderProcessing),
    ),
    otherOptions: { headerShown: false, gestureEnabled: false },
  },
];
