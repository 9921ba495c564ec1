import { isPlainObject } from 'es-toolkit';
import type { Context } from 'hono';

import type { Sent } from '@/core/shape';
import type { orderAnswer, statusAnswer } from '@/shared/payments/engine/run/paymentRequests';

import { ok, refuse } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import type { Payment } from '../../payments/payments.ts';
import { newPayments, settle } from '../../payments/payments.ts';
import { orderOf, topUpOf } from '../../payments/purchases.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';
import { newSavedCards } from '../checkout/savedCards.ts';

const CASH_PARTNER = 'checkmo';
const FIRST_NUMBER = 200_001;
/** In milliseconds. */
const CRED_TAKES = 10_000;
const LATE_PAYMENT_TAKES = 15_000;

const NOT_FOUND = 'We could not find this order.';

function handOver({ id, amount, method, isPlacedByConfirmation }: Payment) {
  // Here it says "COMPLETED" for an order that the wallet covers, although only the confirmation places it.
  if (isPlacedByConfirmation) return { order_id: id, amount, status: amount === 0 ? 'COMPLETED' : 'PROCESSING' };
  return {
    order_id: id,
    amount,
    status: 'PROCESSING',
    paymentLink: `${method === 'CRED' ? 'credpay://checkout' : 'upi://pay'}?pa=shop@standin&tr=${id}&am=${amount}&cu=INR`,
    checkoutPayload: { orderId: id, amount },
  };
}

/** Orders and top-ups, from the request to their outcome. */
export const orders: Feature = (site) => {
  const { api, brand, shared } = site;
  const customers = shared(newCustomers);
  const payments = shared(newPayments);
  const savedCards = shared(newSavedCards);

  function ownPayment(c: Context, id: unknown): Payment | undefined {
    const payment = payments.get(textOf(id));
    return payment?.customer === c.get('customer') ? payment : undefined;
  }

  function saveCard({ id, customer }: Payment, card: unknown): void {
    if (!isPlainObject(card)) return;
    const saved = {
      card_token: `card_${id.toLowerCase()}`,
      card_brand: textOf(card.brand),
      card_number: `XXXX-XXXXXXXX-${textOf(card.lastFour).slice(-4)}`,
      name_on_card: `${customer.firstName} ${customer.lastName}`.trim(),
      nickname: '',
      card_balance: '',
    };
    const others = savedCards.get(customer.id)?.filter(({ card_number }) => card_number !== saved.card_number) ?? [];
    savedCards.set(customer.id, [...others, saved]);
    customer.juspayCustomerId ||= `cst_${customer.id}`;
  }

  function complete(payment: Payment, cardToSave?: unknown): void {
    if (payment.status === 'PROCESSING') saveCard(payment, cardToSave);
    settle(payment, 'COMPLETED');
  }

  function completeAfter(milliseconds: number, payment: Payment, cardToSave?: unknown): void {
    const timer: unknown = setTimeout(() => complete(payment, cardToSave), milliseconds);
    // It keeps no process alive.
    (timer as { unref?: () => void }).unref?.();
  }

  api.post('/payment/request', customers.only, record, (c) => {
    const { paymentRequest: request } = c.req.valid('json');
    if (!isPlainObject(request)) return refuse(c, 400, 'This is no payment.');
    const customer = c.get('customer');
    const method = textOf(request.method);
    const isWithoutProvider = request.paymentMethod === CASH_PARTNER || method === 'CASH_ON_DELIVERY';
    const purchaseOf = request.requestType === 'wallet' ? topUpOf : orderOf;
    const purchase = purchaseOf(site, { c, customer, request, isWithoutProvider });
    if (typeof purchase === 'string') return refuse(c, 400, purchase);
    if (purchase.amount === 0 && !isWithoutProvider) return refuse(c, 400, 'There is nothing left to pay.');

    const payment: Payment = {
      ...purchase,
      id: `${brand}${FIRST_NUMBER + payments.size}`,
      customer,
      method,
      isPlacedByConfirmation: isWithoutProvider,
      status: 'PROCESSING',
      createdAt: new Date(),
    };
    payments.set(payment.id, payment);
    if (method === 'CRED' && request.credAppPresent !== 'Y') completeAfter(CRED_TAKES, payment);
    return ok(c, { result: handOver(payment) } satisfies Sent<typeof orderAnswer>);
  });

  api.post('/checkout/gokwik-cod', customers.only, record, (c) => {
    const payment = ownPayment(c, c.req.valid('json').orderId);
    if (!payment) return refuse(c, 404, NOT_FOUND);
    if (!payment.isPlacedByConfirmation) return refuse(c, 409, 'This order is paid online.');
    complete(payment);
    return ok(c, { orderId: payment.id });
  });

  api.get('/payment/polling', customers.only, (c) => {
    const payment = ownPayment(c, c.req.query('orderId'));
    if (!payment) return refuse(c, 404, NOT_FOUND);
    const { id, status, amount, bonusAmount } = payment;
    return ok(c, { order_id: id, status, amount, bonusAmount } satisfies Sent<typeof statusAnswer>);
  });

  /* What real providers tell the back end behind the app's back. */
  api.post('/gateway/outcomes', record, (c) => {
    const { orderId, outcome, cardToSave } = c.req.valid('json');
    const payment = payments.get(textOf(orderId));
    if (!payment || payment.isPlacedByConfirmation) return refuse(c, 404, NOT_FOUND);
    if (outcome === 'paid') complete(payment, cardToSave);
    else if (outcome === 'late') completeAfter(LATE_PAYMENT_TAKES, payment, cardToSave);
    else if (outcome === 'declined') settle(payment, 'FAILED');
    else return refuse(c, 400, 'This is no outcome.');
    return ok(c);
  });
};
