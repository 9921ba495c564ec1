import { logError } from '@/core/errors/logError';
import { toast } from '@/core/toast';
import { holdChanges } from '@/session/changes';
import { useRawUserStore } from '@/session/user';
import { useAddressStore } from '@/stores/addresses';
import { useBookSlotsStore, useCartStore } from '@/stores/cart';
import { keepPayment, markPayment, type PaymentKind } from '@/stores/payments';
import { analytics } from '@/utils/analytics';

import { closePayment, failureOf, leaveUnpaid, tellSetback } from './outcomes';
import { findOpen, ownPayments } from './ownPayments';
import { isPayingClosed } from './payGate';
import { createOrder, type ICreatedOrder, type OrderRequest } from './paymentRequests';
import {
  endAttempt,
  forgetRunWithCustomer,
  type IAttempt,
  type IPayer,
  type ProviderReport,
  usePayRun,
  whenAttemptEnds,
} from './payRun';
import { readBasket, whenPlacingEnds } from './placing';
import { closeWaitingScreens } from './screens';
import type { ISetback } from './setback';
import { checkPayment, followPayment } from './status';

const { getState: run, setState: changeRun } = usePayRun;

interface IProvider {
  /** Resolves when the provider is done. Rejects when nothing has opened. */
  open: (order: ICreatedOrder, isStillWanted: () => boolean) => Promise<ProviderReport | void>;
  /** For the log. */
  context: string;
}

export interface IPayment {
  kind: PaymentKind;
  payer: IPayer;
  amount?: number;
  /** What the back end is told beside amount, address and slot. */
  request: OrderRequest;
  /** For the log of a request that fails. */
  context: string;
  /** Who takes the money. "none": the order is placed by confirming it. "unknown": the app can't pay this way. */
  provider: IProvider | 'none' | 'unknown';
  /** Called once it is settled that the payment starts. */
  onStart: () => void;
}

const openOfKind = (kind: PaymentKind) =>
  ownPayments().filter((payment) => payment.kind === kind && !payment.isLeftUnpaid);

/** Whether the new payment may start although an earlier one was open. One that has completed ends the attempt. */
async function clearTheWay(kind: PaymentKind, payer: IPayer, isUnderWay: () => boolean): Promise<boolean> {
  await whenPlacingEnds();
  await Promise.all(openOfKind(kind).map(({ orderId }) => checkPayment(orderId)));
  if (!isUnderWay()) return false;
  const [earlier] = openOfKind(kind);
  if (!earlier) return true;
  const isAgreed = await new Promise<boolean>((answerPayAgain) => changeRun({ answerPayAgain }));
  if (!isUnderWay()) return false;
  changeRun({ answerPayAgain: undefined });
  if (isAgreed) {
    for (const { orderId } of openOfKind(kind)) markPayment(orderId, { isSuperseded: true });
    return true;
  }
  endAttempt();
  // The customer counts on a payment that has failed while they were asked.
  if (openOfKind(kind).length === 0) tellSetback(payer, failureOf(earlier));
  return false;
}

function failUnopened(payer: IPayer, setback: ISetback = { kind: 'failed' }): void {
  endAttempt();
  closeWaitingScreens();
  tellSetback(payer, setback);
}

async function handOver(attempt: IAttempt, order: ICreatedOrder, provider: IProvider, payer: IPayer): Promise<void> {
  const { order_id: orderId } = order;
  // The customer has gone back while the order was being made: it would open over another page.
  if (!payer.isThere()) return leaveUnpaid(orderId);
  const isUnderWay = () => run().attempt?.id === attempt.id;
  let report: ProviderReport | void;
  try {
    report = await provider.open(order, isUnderWay);
  } catch (error) {
    closePayment(orderId);
    if (!isUnderWay()) return;
    logError(error, { context: provider.context });
    return failUnopened(payer);
  }
  const isUnpaid = report === 'went back' && (await checkPayment(orderId)) && findOpen(orderId) !== undefined;
  if (isUnpaid) return leaveUnpaid(orderId);
  if (isUnderWay()) changeRun({ attempt: { ...attempt, orderId, isProviderDone: true } });
  await checkPayment(orderId);
}

/** Takes a payment from the press to the back end's order. Nothing when there is none, of which the customer knows. */
async function makeOrder(payment: IPayment, attempt: IAttempt, addressId: string | null) {
  const { kind, payer, amount, request, context, provider, onStart } = payment;
  const isUnderWay = () => run().attempt?.id === attempt.id;
  if (openOfKind(kind).length > 0 && !(await clearTheWay(kind, payer, isUnderWay))) return undefined;

  analytics.push({ cartDataForPayment: { ...useCartStore.getState().cart } });
  onStart();
  if (provider === 'unknown') return failUnopened(payer);

  const delivery = kind === 'order' && { addressId, bookSlotData: useBookSlotsStore.getState().bookSlotsData };
  const created = await createOrder({ amount, requestType: kind, ...delivery, ...request }, context, isUnderWay);
  if (!isUnderWay()) return undefined;
  if ('order_id' in created) return { ...created, amount: amount ?? created.amount };
  const { reason } = created;
  const isOrderRefused = kind === 'order' && (reason !== undefined || provider === 'none');
  return failUnopened(payer, { kind: isOrderRefused ? 'refused' : 'failed', reason });
}

/** Takes a payment from the press to its provider. From there on the status decides. */
export async function runPayment(payment: IPayment): Promise<void> {
  const { kind, payer, provider } = payment;
  if (isPayingClosed(kind)) return;
  const basket = readBasket();
  const { selectedAddressId } = useAddressStore.getState();
  if (kind === 'order' && !selectedAddressId) return toast('warning', 'Please select an address');

  forgetRunWithCustomer();
  const attempt = { id: Symbol('attempt'), kind };
  changeRun({ attempt });
  const ordering = makeOrder(payment, attempt, selectedAddressId);
  // What has ended needs nothing to stand still, and its request may stay silent for a minute.
  if (kind === 'order') holdChanges(Promise.race([ordering, whenAttemptEnds(attempt.id)]));
  const order = await ordering;
  if (!order) return;

  const { order_id: orderId } = order;
  keepPayment({
    orderId,
    kind,
    amount: order.amount,
    startedAt: Date.now(),
    customerId: String(useRawUserStore.getState().user.id),
    hasNoProvider: provider === 'none',
    needsConfirmation: provider === 'none',
  });
  changeRun({ payers: { ...run().payers, [orderId]: payer } });
  if (provider !== 'none' && provider !== 'unknown') {
    changeRun({ attempt: { ...attempt, orderId } });
    return void handOver(attempt, order, provider, payer);
  }
  changeRun({
    attempt: { ...attempt, orderId, isProviderDone: true, isPlacing: true },
    baskets: { ...run().baskets, [orderId]: basket },
  });
  void followPayment(orderId, { isFirstTry: true });
}
