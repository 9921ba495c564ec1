/*
 * Drives payments in the mounted app. `openPaymentPage` mounts it, fills the cart and opens the
 * paying route; the helpers that use `app` work only after that. `PayScreen` hands its hooks'
 * result to `rendered` at each draw, and `hook` reads the latest, so the tests act on the payment
 * without any buttons. `outcome` boils route and hook state down to one word.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import axios from 'axios';

import { GATEWAY_ORIGIN } from '@/config/origins';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { RouteActions } from '@/core/navigation/routeActions';
import type { RouteName } from '@/core/navigation/routeParams';
import {
  type IPaymentHook,
  type PayOptions,
  useOnSuccessOrderPlaced,
  usePaymentV2,
  useZeroPaymentOrder,
} from '@/shared/payments/engine';
import { getAddresses } from '@/stores/addresses';
import { addMultipleProductsToCart, useCartStore } from '@/stores/cart';

import { MEERA, type Person } from '../backend/data/people.ts';
import type { Fault } from '../backend/faults.ts';
import { takeEvents } from './events';
import { mountApp, type MountedApp } from './mountApp';
import type { StandIn } from './standIn';

/** Told of each order or top-up that the screen hears has been paid: its number and sum. */
export const successes = jest.fn();
const rendered = jest.fn<void, [IPaymentHook & { zero: ReturnType<typeof useZeroPaymentOrder> }]>();
/**
 * Each draw replaces the result, so call this anew after a change instead of keeping what it
 * returned. It throws if `PayScreen` has never drawn.
 */
export const hook = () => rendered.mock.lastCall![0];

/** The screen that pays, in the tests that use `barePayRoutes`. */
export function PayScreen() {
  const { handleOrderPlaced } = useOnSuccessOrderPlaced();
  const onSuccess = (result: { order_id: string }, amount: number) => {
    successes(result.order_id, amount);
    handleOrderPlaced(result.order_id, amount);
  };
  // Both ways to pay share `onSuccess`, so `successes` hears of either.
  rendered({ ...usePaymentV2({ onSuccess }), zero: useZeroPaymentOrder({ onSuccess }) });
  return null;
}

export const [REQUEST, CONFIRMATION, STATUS] = ['payment/request', 'checkout/gokwik-cod', 'payment/polling'];
export const CASH = { method: 'CASH_ON_DELIVERY', paymentPartner: 'checkmo' };
export const GATEWAY = { method: 'MOBIKWIK' };
/** Without its app. */
export const CRED = { method: 'CRED' };
/** The number of a test's first order. */
export const FIRST = 'ZV200001';

let app: MountedApp;

export const price = () => Number(useCartStore.getState().cart.discountedPrice);

export const fillCart = (sku = 'ZV1001') =>
  act(async () => void addMultipleProductsToCart({ items: [{ action: 'add', qty: 1, sku }] }));

export async function openPaymentPage(
  customer: Person = MEERA,
  name: RouteName = 'CheckoutPayment',
  standIn?: StandIn,
): Promise<MountedApp> {
  successes.mockClear();
  app = await mountApp({ customer, standIn });
  await takeEvents();
  await fillCart();
  await act(async () => {
    void getAddresses();
    navigate(name);
  });
  await app.until(() => {
    // `until` tries again only when this throws. A price that is not a number compares false as
    // well, so it also keeps the wait going.
    if (!(price() > 0)) throw new Error('The cart has no price yet.');
  });
  await app.pass(100);
  return app;
}

export const asked = (path: string) => app.standIn.requests.filter((request) => request.path === `/portal/${path}`);
export const disturb = (path: string, kind: Fault['kind'], times?: number, delay?: number) =>
  app.standIn.faults.set({ path: `/portal/${path}`, kind, times, delay });
export const press = async (label: string) => fireEvent.press(await screen.findByText(label));
export const leave = () => act(async () => navigationRef.dispatch(RouteActions.pop()));
export const dismissSetback = () => act(async () => hook().actions.handleSetPaymentError(false));

/** What the provider tells the back end behind the app's back. */
export const decide = (orderId: string, outcome: 'paid' | 'declined') =>
  act(async () => {
    await axios.post(`${GATEWAY_ORIGIN}/outcomes`, { orderId, outcome });
  });

export async function pay(options: PayOptions): Promise<void> {
  // Not awaited: a payment may need the test's clock to move before it ends, and the clock moves
  // only in `pass`. The options come last, so they can replace "ORDER".
  await act(async () => void hook().actions.onPay({ paymentType: 'ORDER', ...options }));
  await app.pass(100);
}

export function outcome(): string {
  // The route is asked first, so an order counts as placed whatever the hook still says. Loading
  // then outranks an error, so a new try hides the last setback.
  if (app.route()?.name === 'OrderProcessing') return 'placed';
  const { isPaymentError, setback, isPaymentLoading } = hook().state;
  if (isPaymentLoading) return 'waiting';
  return isPaymentError ? String(setback?.kind) : 'idle';
}

/** What the customer meets in that time, in its order. */
export async function outcomesWithin(seconds: number): Promise<string[]> {
  const seen: string[] = [];
  // Two looks a second: 3 seconds make 6 steps of 500 ms. A state that comes and goes between two
  // looks is missed.
  for (let step = 0; step < seconds * 2; step++) {
    await app.pass(500);
    if (seen.at(-1) !== outcome()) seen.push(outcome());
  }
  // Waiting counts only where it is the end: waiting, placed gives just placed, while idle,
  // waiting stays whole.
  return seen.filter((it, place) => it !== 'waiting' || place === seen.length - 1);
}
