import { noop } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';

import { useWhatsAppShare } from '@/actions/device';
import { isUnanswered } from '@/core/http';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { isChanging } from '@/session/changes';
import { watchCustomer } from '@/session/customer';
import { fetchChangedWallet } from '@/stores/wallet';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import type { ICancellation, ICancellationReasons, IInitialCancellation } from '../orderShapes';
import { useOrderLookUp } from '../useOrdersData';
import { handleCancelOrderCT } from './cancelEvents';
import { CANCEL_FAILED, cancelOrder, fetchCancellationDetails } from './cancelRequests';

export interface IIsCancelling {
  orderId: string;
  isLoading: boolean;
}

export interface IIsCancelled {
  orderId: string;
  cancelled: boolean;
}

export interface CancellationReasonChoice {
  reason: string;
  comment: string;
}

/** The first three cancel the order, and name where the money goes. */
export type CancelOrderButtonAction =
  | 'source'
  | 'wallet'
  | 'confirm'
  | 'continue_shopping'
  | 'need_help'
  | 'close'
  | 'navigate_to_orders';

export interface ICancelOrderActionParams {
  /** A `CancelOrderButtonAction`; any other does nothing. */
  buttonAction: string;
  orderId: string;
  whatsAppMessage?: string;
}

interface IFlow {
  sheet?: 'initial' | 'reasons' | 'confirmation';
  initialCancellationData?: IInitialCancellation;
  cancellationReasonData?: ICancellationReasons;
  cancelData?: ICancellation;
  choice: CancellationReasonChoice;
  isCancelling: IIsCancelling;
  isCancelled: IIsCancelled;
  /** What the back end says of the order that it has cancelled. */
  data?: ICancellation;
  isError: boolean;
}

const IDLE: IFlow = {
  choice: { reason: '', comment: '' },
  isCancelling: { orderId: '', isLoading: false },
  isCancelled: { orderId: '', cancelled: false },
  isError: false,
};
const NO_ORDER = { orderId: '', paymentMode: '' };
/** In the place of an order: the page has been closed, and shows no result. */
const CLOSED = '';
const REFUND_TARGETS: readonly string[] = ['source', 'wallet', 'confirm'] satisfies CancelOrderButtonAction[];

const askForReason = (reasons?: ICancellationReasons) => (reasons ? 'reasons' : 'confirmation');

/** The cancellation of an order, through up to three sheets. Which of them is open follows from its state. */
export function useCancelOrder() {
  const openWhatsApp = useWhatsAppShare();
  const lookUpOrders = useOrderLookUp();
  const [orderForCancellation, setOrderForCancellation] = useState(NO_ORDER);
  const [flow, setFlow] = useState(IDLE);
  /** Counts starts and ends, so that details which come late open nothing. */
  const turn = useRef(0);
  /** The order that the sheets are about. */
  const inHand = useRef<string>(undefined);
  useEffect(() => () => void (inHand.current = CLOSED), []);
  const { sheet, choice, initialCancellationData, cancellationReasonData, cancelData, ...progress } = flow;
  const orderNo = orderForCancellation.orderId;

  const change = (changes: Partial<IFlow>) => setFlow((current) => ({ ...current, ...changes }));

  const fail = (orderId: string) => change({ isError: true, isCancelling: { orderId, isLoading: false } });
  /** Whichever order it is. Two presses can fall before the next drawing. */
  const isCancellingOne = () => inHand.current !== undefined;
  const isAnotherInHand = (orderId: string) => inHand.current !== undefined && inHand.current !== orderId;

  function handleResetData(): void {
    turn.current += 1;
    inHand.current = undefined;
    setFlow(IDLE);
  }

  async function handleSetOrderForCancellation(orderId: string, confirmation: ICancellation, paymentMode: string) {
    inHand.current = orderId;
    turn.current += 1;
    const ownTurn = turn.current;
    setOrderForCancellation({ orderId, paymentMode });
    setFlow({ ...IDLE, cancelData: confirmation, isCancelling: { orderId, isLoading: true } });
    const details = await fetchCancellationDetails(orderId).catch((error: unknown) => {
      if (turn.current !== ownTurn) return;
      apiErrorToastAndEvent({ error, showToast: true, toastMsg: isUnanswered(error) ? CANCEL_FAILED : '' });
      inHand.current = undefined;
      fail(orderId);
    });
    if (turn.current !== ownTurn || !details) return;

    const { initialCancellationData: initial, cancellationReasonModalData: reasons } = details;
    change({ cancellationReasonData: reasons, isCancelling: { orderId, isLoading: false } });
    if (!initial?.isShipped && !initial?.isEligibleForWalletPoints) return change({ sheet: askForReason(reasons) });
    change({ sheet: 'initial', initialCancellationData: initial });
    const key = initial.isShipped ? 'shipped_cancel_viewed' : 'wallet_points_cancel_viewed';
    handleCancelOrderCT({ key, data: { orderNo: orderId } });
  }

  function onInitialCancelConfirm(): void {
    if (initialCancellationData?.isEligibleForWalletPoints) {
      handleCancelOrderCT({ key: 'wallet_points_cancel_clicked', data: { orderNo, option_clicked: 'Lose Points' } });
    }
    change({ sheet: askForReason(cancellationReasonData), initialCancellationData: undefined });
  }

  function handleOnClose(): void {
    handleCancelOrderCT({ key: 'wallet_points_cancel_clicked', data: { orderNo, option_clicked: 'Retain Points' } });
    handleResetData();
  }

  function onCancelReasonConfirm(chosen: CancellationReasonChoice): void {
    handleCancelOrderCT({ key: 'cancellation_reason_viewed', data: { orderNo } });
    change({ sheet: 'confirmation', choice: chosen });
  }

  async function send(orderId: string, refundTo: string): Promise<void> {
    change({ isCancelling: { orderId, isLoading: true } });
    const note = choice.comment || choice.reason;
    const { outcome, result } = await cancelOrder({ orderNo: orderId, refundTo, note }, lookUpOrders);
    if (isAnotherInHand(orderId)) {
      // Its sheets stay. The customer has been told, and may have come back to a list that doesn't know.
      if (outcome === 'done') await lookUpOrders().catch(noop);
      return;
    }
    if (outcome === 'lost') return fail(orderId);
    if (outcome === 'refused') return change({ isCancelling: { orderId, isLoading: false } });
    // Also when the sheet was closed meanwhile: the order is gone, and the list has to learn of it.
    turn.current += 1;
    inHand.current = undefined;
    setOrderForCancellation(NO_ORDER);
    setFlow({ ...IDLE, isCancelled: { orderId, cancelled: true }, data: result });
  }

  async function cancel(orderId: string, refundTo: string): Promise<void> {
    // The same press twice.
    if (isChanging(`order ${orderId}`)) return;
    const isStillTheirs = watchCustomer();
    handleCancelOrderCT({
      key: 'cancel_order_confirmed',
      data: {
        type: refundTo,
        order_no: orderNo,
        user_reason: choice.reason,
        user_comment: choice.comment,
        payment_method: orderForCancellation.paymentMode,
      },
    });
    await send(orderId, refundTo);
    // An answer that was lost may have told of a refund.
    if (isStillTheirs()) fetchChangedWallet();
  }

  async function handleCancelOrder({ buttonAction, orderId, whatsAppMessage }: ICancelOrderActionParams) {
    change({ isError: false });
    if (REFUND_TARGETS.includes(buttonAction)) await cancel(orderId, buttonAction);
    else if (buttonAction === 'continue_shopping') navigate(SCREENS.HOME);
    else if (buttonAction === 'need_help') await openWhatsApp(undefined, whatsAppMessage);
  }

  return {
    state: {
      ...progress,
      orderForCancellation,
      showInitialCancellation: sheet === 'initial',
      showCancellationReason: sheet === 'reasons',
      showCancellation: sheet === 'confirmation',
      cancellationData: { initialCancellationData, cancellationReasonData, cancelData },
    },
    actions: {
      handleSetOrderForCancellation,
      onInitialCancelConfirm,
      handleOnClose,
      onCancelReasonConfirm,
      handleCancelOrder,
      handleResetData,
      handleCancelOrderCT,
      isCancellingOne,
    },
  };
}

export type ICancelFlow = ReturnType<typeof useCancelOrder>;
