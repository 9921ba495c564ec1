/*
 * Fills WaitingView with the texts for a UPI payment. Cancel and the end of the countdown call the
 * same action, with no question in between.
 */
import { noop } from 'es-toolkit';

import { formatPrice } from '@/utils/prices';

import { type IWaitingTexts, WaitingView } from './WaitingView';

export interface IPaymentWaitingProps extends IWaitingTexts {
  amount?: number | string;
  /** Seconds. */
  waitingTime?: number;
  /** Also when the time is up. */
  actions?: { onCancelPayment?: () => void };
}

/**
 * In seconds, for a waitingTime that is missing or 0: 0 gives 30, while 45 stays 45. A countdown
 * of 0 can't be asked for.
 */
const USUAL_WAIT = 30;

/** The wait for a payment in a UPI app. */
export function PaymentWaiting({
  title = 'Please wait while we confirm your payment...',
  subtitle = 'Thank you for your patience!',
  logo = '',
  waitingStateImage = '',
  countdownPrefix = 'Waiting for confirmation ',
  amount = '',
  buttonText = 'Cancel Payment',
  waitingTime,
  actions: { onCancelPayment = noop } = {},
}: IPaymentWaitingProps) {
  return (
    <WaitingView
      {...{ title, subtitle, logo, waitingStateImage, countdownPrefix, buttonText }}
      seconds={waitingTime || USUAL_WAIT}
      amountLine={`Amount: ₹${formatPrice(amount)}`}
      onTimeUp={onCancelPayment}
      onCancel={onCancelPayment}
    />
  );
}
