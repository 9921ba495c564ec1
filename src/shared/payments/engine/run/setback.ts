import { toast } from '@/core/toast';
import type { PaymentKind } from '@/stores/payments';

/**
 * "failed": the back end says so of a payment. "refused": there is no order, so nothing was paid. The other two may
 * still go through, "unplaced" being an order that nobody has taken money for.
 */
export interface ISetback {
  kind: 'failed' | 'refused' | 'unconfirmed' | 'unplaced';
  /** The back end's own words. */
  reason?: string;
  /** What an unconfirmed payment is for. */
  of?: PaymentKind;
}

const FAILED = 'Your Payment has failed!';

/** Nothing where the page has words of its own. */
export function setbackTexts({ kind, reason, of }: ISetback) {
  switch (kind) {
    case 'failed':
      return reason ? { title: FAILED, subtitle: reason, buttonText: 'OK' } : undefined;
    case 'refused':
      return { title: 'Your order was not placed', subtitle: reason || 'Please try again.', buttonText: 'OK' };
    case 'unconfirmed':
      return {
        title: 'Payment not confirmed yet',
        subtitle: `If money has left your account, you will find ${of === 'wallet' ? 'it in your wallet' : 'your order in "My Orders"'} shortly.`,
        buttonText: 'OK',
      };
    case 'unplaced':
      return {
        title: 'Order not confirmed yet',
        subtitle: 'You will find it in "My Orders" as soon as it is.',
        buttonText: 'OK',
      };
  }
}

function toastText(setback: ISetback): string {
  switch (setback.kind) {
    case 'unconfirmed':
      return `We could not confirm your payment yet. Please see your ${setback.of === 'wallet' ? 'wallet' : 'orders'}.`;
    case 'unplaced':
      return 'We could not confirm your order yet. Please see your orders.';
    default:
      return setback.reason || (setbackTexts(setback)?.title ?? FAILED);
  }
}

/** In the place of the modal, where no screen shows one. */
export const toastSetback = (setback: ISetback): void => toast('warning', toastText(setback));
