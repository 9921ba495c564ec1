import { toast } from '@/core/toast';

/**
 * "failed": the back end says so of a payment. "refused": there is no order, so nothing was paid. The other two may
 * still go through, "unplaced" being an order that nobody has taken money for.
 */
export interface ISetback {
  kind: 'failed' | 'refused' | 'unconfirmed' | 'unplaced';
  /** The back end's own words. */
  reason?: string;
}

const FAILED = 'Your Payment has failed!';

/** Nothing where the page has words of its own. */
export function setbackTexts({ kind, reason }: ISetback) {
  switch (kind) {
    case 'failed':
      return reason ? { title: FAILED, subtitle: reason, buttonText: 'OK' } : undefined;
    case 'refused':
      return { title: 'Your order was not placed', subtitle: reason || 'Please try again.', buttonText: 'OK' };
    case 'unconfirmed':
      return {
        title: 'Payment not confirmed yet',
        subtitle: 'If money has left your account, we will confirm it shortly.',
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

/** In the place of the modal, where no screen shows one. */
export function toastSetback(setback: ISetback): void {
  toast('warning', setback.reason || (setbackTexts(setback)?.title ?? FAILED));
}
