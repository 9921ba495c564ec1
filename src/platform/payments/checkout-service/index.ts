import { once } from 'es-toolkit';
import { requireOptionalNativeModule } from 'expo';

import { hasStandIns } from '../../stand-in';
import { visitProvider } from '../payment-stand-in';

/** The checkout service's own screens (GoKwik). */
interface ICheckoutService {
  /** `payload` is a JSON text. Rejects when the checkout ends without a payment; throws at once when it can't open. */
  open: (payload: string, isProduction: boolean) => Promise<unknown>;
  /** Tells the support chat who the customer is. A build without the kit has nobody to tell. */
  init: (merchantId: string, phoneNumber: string) => void;
  /** Opens the support chat over the app, after `init`. Throws when it can't. */
  openChat: (isShown: boolean) => void;
}

const findKit = once(() => requireOptionalNativeModule<ICheckoutService>('GokwikCheckout'));

function needKit(): ICheckoutService {
  const kit = findKit();
  if (!kit) throw new Error("This build lacks the checkout service's kit.");
  return kit;
}

async function openStandIn(orderId: string): Promise<void> {
  const word = await visitProvider({ provider: 'Checkout service', orderId });
  if (word !== 'charged') throw new Error('Payment not completed');
}

export const GokwikCheckout: ICheckoutService = {
  open(payload, isProduction) {
    if (hasStandIns()) return openStandIn((JSON.parse(payload) as { orderId: string }).orderId);
    return needKit().open(payload, isProduction);
  },
  init: (merchantId, phoneNumber) => findKit()?.init(merchantId, phoneNumber),
  openChat: (isShown) => needKit().openChat(isShown),
};
