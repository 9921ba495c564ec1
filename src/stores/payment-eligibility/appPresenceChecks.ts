import { Platform } from 'react-native';

import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { isPaymentAppInstalled } from '@/platform/payments/payment-apps';

import { useAppPresenceStore } from './useAppPresenceStore';

const CHECKS = [
  { app: 'cred', identifier: 'CRED_PACKAGE', setter: 'setCredAppPresence', location: 'handleCredAppPresence' },
  { app: 'gpay', identifier: 'GOOGLEPAY_PACKAGE', setter: 'setGpayAppPresence', location: 'handleGpayAppPresence' },
  { app: 'paytm', identifier: 'PAYTM_PACKAGE', setter: 'setPaytmAppPresence', location: 'handlePaytmAppPresence' },
  {
    app: 'phonepe',
    identifier: 'PHONEPE_PACKAGE',
    setter: 'setPhonepeAppPresence',
    location: 'handlePhonepeAppPresence',
  },
] as const;

async function checkPresence({ app, identifier, setter, location }: (typeof CHECKS)[number]): Promise<void> {
  // Android starts an app by its package's name.
  if (Platform.OS === 'android' && !BRAND_CONFIG[identifier]) return;
  try {
    const isAppSupported = await isPaymentAppInstalled(app);
    useAppPresenceStore.getState()[setter]({ isAppSupported, presenceChecked: true });
  } catch (error) {
    logError(error, { context: 'useInitiateAppPresenceChecks', location });
  }
}

/** Resolves when all checks have ended. One that fails leaves its entry as it was. */
export async function handleInitializeAppPresenceChecks(): Promise<void> {
  await Promise.all(CHECKS.map(checkPresence));
}

const checks = { handleInitializeAppPresenceChecks };

export const useInitiateAppPresenceChecks = () => checks;
