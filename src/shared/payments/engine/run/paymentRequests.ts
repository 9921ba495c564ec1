import { withTimeout } from 'es-toolkit';
import isEmpty from 'es-toolkit/compat/isEmpty';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, isRefusal, postResource, readFailure } from '@/core/http';
import { anyRecord, filledText, list, needed, number, orElse, record, type Shaped, text } from '@/core/shape';
import { getUniqueId } from '@/platform/device';
import { tracking } from '@/platform/marketing/tracking';
import { getJuspaySDKVersion } from '@/platform/payments/payment-gateway';

import { POLLING_CONSTANTS } from '../constants';

/** For what is asked again anyway, in milliseconds. */
const TIME_LIMIT = 10_000;
const PHONE_TIME_LIMIT = 500;

const createdOrder = record({
  order_id: needed(filledText),
  status: text,
  amount: number,
  paymentLink: filledText,
  checkoutPayload: anyRecord,
});
export type ICreatedOrder = Shaped<typeof createdOrder>;
export const orderAnswer = record({ result: createdOrder });
export const statusAnswer = record({ status: needed(text), order_id: text, amount: number, bonusAmount: number });

/** No payment fails over it, nor waits for a phone that doesn't answer. */
export const getFBTrackingStatus = (): Promise<string> =>
  withTimeout(() => tracking.getPermission(), PHONE_TIME_LIMIT).catch(() => 'unavailable');

/** What each order is told of the phone. */
export async function describePhone() {
  const [facebookTrackingStatus, deviceId] = await Promise.all([getFBTrackingStatus(), getUniqueId()]);
  return { facebookTrackingStatus, deviceId };
}

export type OrderRequest = Readonly<Record<string, unknown>>;

interface IReason {
  /** The back end's own words. */
  reason?: string;
}

/** "unheard": nobody can tell whether there is an order. */
type Creation = { kind: 'made'; order: ICreatedOrder } | ({ kind: 'refused' | 'unheard' } & IReason);

/** It is never tried again: a lost answer may hide an order. */
export async function createOrder(
  request: OrderRequest,
  { facebookTrackingStatus, deviceId }: Awaited<ReturnType<typeof describePhone>>,
  context: string,
): Promise<Creation> {
  try {
    const paymentRequest = { juspaySDKVersion: getJuspaySDKVersion(), ...request, deviceId };
    const answer = await postResource(API_URL.GET_PAYMENT_INFO, { paymentRequest, facebookTrackingStatus });
    const order = orderAnswer(answer.data)?.result;
    const hasFailed = answer.isError || order?.status === POLLING_CONSTANTS.FAILURE_STATUS;
    if (order && !hasFailed) return { kind: 'made', order };
    logError(new Error('The back end made no order.'), { context });
    return { kind: hasFailed ? 'refused' : 'unheard', reason: answer.message };
  } catch (error) {
    logError(error, { context });
    const failure = readFailure(error);
    return { kind: isRefusal(failure) ? 'refused' : 'unheard', reason: failure.answer?.message };
  }
}

/** Of these the order is not the reason. */
const PASSING_REFUSALS = [401, 429];

type Confirmation = { kind: 'confirmed' | 'unknown' } | ({ kind: 'refused' } & IReason);

/** Places an order for which nobody takes money now. The same order may be confirmed any number of times. */
export async function confirmOrder(orderId: string): Promise<Confirmation> {
  try {
    const answer = await postResource(API_URL.PLACE_COD_ORDER, { orderId }, { timeout: TIME_LIMIT });
    if (isEmpty(answer)) return { kind: 'unknown' };
    const isRefused = answer.isError || answer.status === false;
    return isRefused ? { kind: 'refused', reason: answer.message } : { kind: 'confirmed' };
  } catch (error) {
    logError(error, { context: 'GokWik COD' });
    const failure = readFailure(error);
    const isRefused = isRefusal(failure) && !PASSING_REFUSALS.includes(failure.status ?? 0);
    return isRefused ? { kind: 'refused', reason: failure.answer?.message } : { kind: 'unknown' };
  }
}

const orderNumbers = orElse(list(record({ orderId: needed(filledText) })), []);
const ordersAnswer = record({ ongoingOrders: orderNumbers, orderHistory: orderNumbers });

/** Those of all placed orders. Nothing when the back end doesn't tell. */
export async function fetchOrderNumbers(): Promise<readonly string[] | undefined> {
  try {
    const { isError, data } = await fetchResource(API_URL.MY_ORDERS, { timeout: TIME_LIMIT });
    const orders = isError ? undefined : ordersAnswer(data);
    return orders && [...orders.ongoingOrders, ...orders.orderHistory].map(({ orderId }) => orderId);
  } catch {
    return undefined;
  }
}

/** Nothing when the back end doesn't tell. */
export const fetchStatus = (orderId: string): Promise<Shaped<typeof statusAnswer> | undefined> =>
  fetchResource(API_URL.FETCH_PAYMENT_STATUS, { params: { orderId }, timeout: TIME_LIMIT }).then(
    ({ isError, data }) => (isError ? undefined : statusAnswer(data)),
    () => undefined,
  );
