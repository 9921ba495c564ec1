import { uuid } from 'expo';

import { logError } from '@/core/errors/logError';
import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { useAddressStore } from '@/stores/addresses';
import { useBookSlotsStore, useCartStore } from '@/stores/cart';
import { keepPayment, markPayment, type PaymentKind } from '@/stores/payments';
import { analytics } from '@/utils/analytics';

import { noteOtherOrders } from './lostNumber';
import { closePayment, failureOf, leaveUnconfirmed, tellSetback } from './outcomes';
import { findOpen, ownPayments } from './ownPayments';
import { isPayingClosed } from './payGate';
import { createOrder, describePhone, type ICreatedOrder, type OrderRequest } from './paymentRequests';
import {
  endAttempt,
  enterStage,
  forgetRunWithCustomer,
  type IAttempt,
  type IPayer,
  isUnderWay,
  notePayer,
  type ProviderReport,
  usePayRun,
} from './payRun';
import { readBasket, whenPlacingEnds } from './placing';
import { closeWaitingScreens, isInFront } from './screens';
import type { ISetback } from './setback';
import { checkPayment, followPayment } from './status';

const { setState: changeRun } = usePayRun;

interface IProvider {
  /** Resolves when the provider is done. Rejects when nothing has opened. */
  open: (order: ICreatedOrder, isStillWanted: () => boolean) => Promise<ProviderReport | void>;
  /** The request for the order already has the customer asked to pay, on their phone. */
  isAskedByBackEnd: boolean;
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
  ownPayments().filter((payment) => payment.kind === kind && !payment.isSuperseded);

/** Whether the new payment may start although an earlier one was open. One that has completed ends the attempt. */
async function clearTheWay({ id, kind, payer }: IAttempt): Promise<boolean> {
  await whenPlacingEnds();
  await Promise.all(openOfKind(kind).map((earlier) => checkPayment(earlier.id)));
  if (!isUnderWay(id)) return false;
  const [earlier] = openOfKind(kind);
  if (!earlier) return true;
  const isAgreed = await new Promise<boolean>((answerPayAgain) => changeRun({ answerPayAgain }));
  if (!isUnderWay(id)) return false;
  changeRun({ answerPayAgain: undefined });
  if (isAgreed) {
    for (const open of openOfKind(kind)) markPayment(open.id, { isSuperseded: true });
    return true;
  }
  endAttempt();
  // The customer counts on a payment that has failed while they were asked.
  if (openOfKind(kind).length === 0) tellSetback(payer, failureOf(earlier));
  return false;
}

function endUnpaid(payer: IPayer, setback: ISetback = { kind: 'failed' }): void {
  endAttempt();
  closeWaitingScreens();
  tellSetback(payer, setback);
}

async function handOver({ id, payer }: IAttempt, order: ICreatedOrder, provider: IProvider): Promise<void> {
  enterStage(id, 'paying');
  let report: ProviderReport | void;
  try {
    report = await provider.open(order, () => isUnderWay(id) && isInFront(payer));
  } catch (error) {
    closePayment(id);
    if (!isUnderWay(id)) return;
    logError(error, { context: provider.context });
    return endUnpaid(payer);
  }
  enterStage(id, 'settling');
  const isAnswered = await checkPayment(id);
  if (report !== 'went back' || !isAnswered || !findOpen(id)) return;
  // Nothing has been paid, so it hinders no other one.
  markPayment(id, { isSuperseded: true });
  if (isUnderWay(id)) endUnpaid(payer);
}

/** Takes a payment from the press to the back end's order. Nothing when there is none, of which the customer knows. */
async function makeOrder(payment: IPayment, { id, kind, payer }: IAttempt, addressId: string | null) {
  const { amount, provider, request, context } = payment;
  const isAskedByBackEnd = typeof provider === 'object' && provider.isAskedByBackEnd;
  const hasNoProvider = provider === 'none';
  const open = { id, kind, amount, hasNoProvider, customerId: String(useRawUserStore.getState().user.id) };
  const delivery = kind === 'order' && { addressId, bookSlotData: useBookSlotsStore.getState().bookSlotsData };

  const phone = await describePhone();
  if (!isUnderWay(id)) return undefined;
  // From here on it may be paid, be there an answer or not.
  if (isAskedByBackEnd) {
    keepPayment(open);
    notePayer(id, payer);
    if (kind === 'order') void noteOtherOrders(id);
  }
  const created = await createOrder({ amount, requestType: kind, ...delivery, ...request }, phone, context);

  if (created.kind === 'made') {
    const order = { ...created.order, amount: amount ?? created.order.amount };
    const told = { orderId: order.order_id, amount: order.amount };
    if (isAskedByBackEnd) markPayment(id, told);
    // iOS would close a provider's view together with the sheet that was open at the press.
    if (!hasNoProvider) await payer.whenSheetsAreGone();
    // Whoever has gone on meanwhile hasn't ordered, nor may a provider open over another page.
    if (isUnderWay(id) && !isInFront(payer)) endAttempt();
    if (!isUnderWay(id)) return undefined;
    if (!isAskedByBackEnd) keepPayment({ ...open, ...told });
    return order;
  }
  if (isAskedByBackEnd && created.kind === 'unheard') leaveUnconfirmed(id);
  else closePayment(id);
  if (!isUnderWay(id)) return undefined;
  const { reason } = created;
  const isOrderRefused = kind === 'order' && (reason !== undefined || hasNoProvider);
  return endUnpaid(payer, { kind: isOrderRefused ? 'refused' : 'failed', reason });
}

/** Takes a payment from the press to its provider. From there on the status decides. */
export async function runPayment(payment: IPayment): Promise<void> {
  const { kind, payer, provider, onStart } = payment;
  if (isPayingClosed(kind)) return;
  const { selectedAddressId } = useAddressStore.getState();
  if (kind === 'order' && !selectedAddressId) return toast('warning', 'Please select an address');

  forgetRunWithCustomer();
  const id = uuid.v4();
  const attempt: IAttempt = { id, kind, payer, stage: 'ordering' };
  const pressed = { basket: readBasket(), pressedAt: Date.now() };
  changeRun({ attempt });
  if (openOfKind(kind).length > 0 && !(await clearTheWay(attempt))) return;

  analytics.push({ cartDataForPayment: { ...useCartStore.getState().cart } });
  onStart();
  if (provider === 'unknown') return endUnpaid(payer);
  const order = await makeOrder(payment, attempt, selectedAddressId);
  if (!order) return;

  notePayer(id, payer);
  if (provider !== 'none') return void handOver(attempt, order, provider);
  enterStage(id, 'placing');
  changeRun(({ unplaced }) => ({ unplaced: { ...unplaced, [id]: pressed } }));
  void followPayment({ id, orderId: order.order_id }, { isFirstTry: true });
}
