import { anyRecord, callback, either, number, record, type Shaped, text } from '@/core/shape';
import type { ComponentActionsPerform } from '@/shared/payments/cards';
import type { PayOptions } from '@/shared/payments/engine';

/** The method that a screen completes. It goes back out with what the customer has entered. */
export const paymentData = record({
  amount: either(number, text),
  method: text,
  paymentType: text,
  paymentPartner: text,
  analytics: record({ methodType: text, method: text }),
  paymentInfo: anyRecord,
});
export type IPaymentData = Shaped<typeof paymentData>;

/** What the screen below lends: the payment runs there. */
export const payActions = record({
  handleOnPay: callback<(options: PayOptions) => unknown>(),
  componentActionsPerform: callback<ComponentActionsPerform>(),
});
