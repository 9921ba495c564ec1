import { withTimeout } from 'es-toolkit';
import { Linking } from 'react-native';

import { hasStandIns } from '../../stand-in';

/** How a link to each app begins. A phone answers only for the schemes that app.config.ts lists. */
export const PAYMENT_APP_LINKS = {
  cred: 'credpay://',
  phonepe: 'phonepe://pay?',
  paytm: 'paytmmp://pay?',
  gpay: 'tez://upi/pay?',
} as const;

export type PaymentApp = keyof typeof PAYMENT_APP_LINKS;

/** Milliseconds. The payment page waits for all four answers. */
const PATIENCE = 500;

/** Rejects when the phone doesn't answer. */
export async function isPaymentAppInstalled(app: PaymentApp): Promise<boolean> {
  // A browser says yes to every link, so with the stand-in back end two apps count as installed and two don't.
  if (hasStandIns()) return app === 'phonepe' || app === 'gpay';
  return withTimeout(() => Linking.canOpenURL(PAYMENT_APP_LINKS[app]), PATIENCE);
}
