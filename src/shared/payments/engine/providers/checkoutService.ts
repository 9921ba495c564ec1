import { BRAND_CONFIG } from '@/config/brand';
import { readFailure } from '@/core/http';
import { GokwikCheckout } from '@/platform/payments/checkout-service';
import { analytics, EVENT_MAP } from '@/utils/analytics';

const reportFailure = (reason: string) => analytics.trigger(EVENT_MAP.PAYMENT_FAILED, { from: 'gokwik', reason });

/** Resolves when the checkout service's screens have closed, however they ended. Rejects when they haven't opened. */
export async function handleGoKwikPayment(payload: object | undefined): Promise<void> {
  let checkout: Promise<unknown>;
  try {
    if (!payload) throw new Error('The order came without its checkout.');
    checkout = GokwikCheckout.open(JSON.stringify(payload), BRAND_CONFIG.GOKWIK_ENVIRONMENT === 'production');
  } catch (error) {
    reportFailure(readFailure(error).message || 'Gokwik checkout');
    throw error;
  }
  await checkout.catch((error: unknown) => reportFailure(readFailure(error).message));
}
