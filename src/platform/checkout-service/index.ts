import { requireOptionalNativeModule } from 'expo';

import { hasPaymentStandIns, visitProvider } from '../payment-stand-in';

/** The checkout service's own screens (GoKwik). */
interface ICheckoutService {
  /** `payload` is a JSON text. Rejects when the checkout ends without a payment; throws at once when it can't open. */
  open: (payload: string, isProduction: boolean) => Promise<unknown>;
}

async function openStandIn(orderId: string): Promise<void> {
  if (!(await visitProvider({ provider: 'Checkout service', orderId }))) throw new Error('Payment not completed');
}

export const GokwikCheckout: ICheckoutService = {
  open(payload, isProduction) {
    if (hasPaymentStandIns()) return openStandIn((JSON.parse(payload) as { orderId: string }).orderId);
    const kit = requireOptionalNativeModule<ICheckoutService>('GokwikCheckout');
    if (!kit) throw new Error("This build lacks the checkout service's kit.");
    return kit.open(payload, isProduction);
  },
};
