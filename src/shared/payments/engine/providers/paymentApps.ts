import { BRAND_CONFIG } from '@/config/brand';
import { readFailure } from '@/core/http';
import { RESULT_CANCELED, startPaymentApp } from '@/platform/payments/payment-intent';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { platform } from '../constants';

/** Resolves to whether the customer has come back without paying, as far as the app says. Rejects when it can't start. */
async function payInApp(from: string, link: string, appIdentifier: string): Promise<boolean> {
  try {
    const result = await startPaymentApp(link, appIdentifier);
    if (result.resultCode !== RESULT_CANCELED) return false;
    analytics.trigger(EVENT_MAP.PAYMENT_FAILED, { from, reason: JSON.stringify(result) });
    return true;
  } catch (error) {
    const { message } = readFailure(error);
    const details =
      platform === 'android'
        ? { reason: JSON.stringify({ message }) }
        : { reason: message || 'error opening the redirect URL', payload: JSON.stringify(link) };
    analytics.trigger(EVENT_MAP.PAYMENT_FAILED, { from, ...details });
    throw error;
  }
}

/** Resolves to whether the customer has given up. Google Pay says so after a payment too, so its word doesn't count. */
export async function handleGokwikUPIIntent(link: string, appIdentifier: string): Promise<boolean> {
  const isCancelled = await payInApp('gokwik UPI Intent', link, appIdentifier);
  return isCancelled && ![BRAND_CONFIG.GOOGLEPAY_PACKAGE, BRAND_CONFIG.GOOGLEPAY_IOS_PACKAGE].includes(appIdentifier);
}

export async function handleCredIntent(link: string): Promise<void> {
  await payInApp('cred', link, BRAND_CONFIG.CRED_PACKAGE);
}
