/*
 * Reads the route's parameters, falls back on the cart for the amount, and hands both to
 * PaymentWaiting.
 */
import { address, count, number, record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { useCart } from '@/stores/cart';

import { closeScreen } from './closeScreen';
import { PaymentWaiting } from './PaymentWaiting';

export const params = record({
  amount: number,
  paymentLoadingData: record({
    title: text,
    subtitle: text,
    logo: address,
    waitingStateImage: address,
    countdownPrefix: text,
    buttonText: text,
    waitingTime: count,
  }),
});

/** Stands behind a UPI app. Leaving it ends nothing: the payment is followed on. */
export function PaymentLoading(screen: IScreenProps) {
  // With unreadable parameters both values are undefined, and PaymentWaiting's own defaults fill
  // in the texts.
  const { amount, paymentLoadingData } = params(screen.route.params) ?? {};
  // Read on every render, since a hook can't be conditional. It counts only when amount is
  // missing: a sent 0 stays 0.
  const cartPrice = useCart().state.pricing.discountedPrice;
  return (
    <PaymentWaiting
      {...paymentLoadingData}
      amount={amount ?? cartPrice}
      actions={{ onCancelPayment: () => closeScreen(screen) }}
    />
  );
}
