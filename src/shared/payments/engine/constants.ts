import { BRAND_CONFIG } from '@/config/brand';
import { getPlatformName } from '@/platform/device';
import { PAYMENT_APP_LINKS } from '@/platform/payments/payment-apps';

/**
 * Ways of paying, as the back end names them. A new one needs a line only when code asks for it by name. The three "_ID"
 * entries are how a link to that app begins.
 */
export const PAYMENT_CONSTANT = {
  NET_BANKING: 'NET_BANKING',
  PHONEPE: 'PHONEPE',
  PAYZAPP: 'PAYZAPP',
  MOBIKWIK: 'MOBIKWIK',
  FREECHARGE: 'FREECHARGE',
  CARD: 'CARD',
  UPI: 'UPI',
  PHONEPE_GOKWIK: 'PHONEPE_GOKWIK',
  GPAY_GOKWIK: 'GPAY_GOKWIK',
  PAYTM_GOKWIK: 'PAYTM_GOKWIK',
  PHONEPAY_GOKWIK_ID: PAYMENT_APP_LINKS.phonepe,
  GPAY_GOKWIK_ID: PAYMENT_APP_LINKS.gpay,
  PAYTM_GOKWIK_ID: PAYMENT_APP_LINKS.paytm,
  PHONEPE_JUSPAY: 'PHONEPE_JUSPAY',
  GPAY_JUSPAY: 'GPAY_JUSPAY',
  PAYTM_JUSPAY: 'PAYTM_JUSPAY',
  CRED: 'CRED',
  CRED_INTENT: 'CRED_INTENT',
  CRED_COLLECT: 'CRED_COLLECT',
  SIMPLPAYIN3: 'SIMPLPAYIN3',
  SIMPL: 'SIMPL',
  LAZYPAY: 'LAZYPAY',
  NO_COST_EMI: 'NO_COST_EMI',
  CASH_ON_DELIVERY: 'CASH_ON_DELIVERY',
  PARTIAL_COD: 'PARTIAL_COD',
  SNAPMINT: 'SNAPMINT',
} as const;

/** Times are in milliseconds. */
export const POLLING_CONSTANTS = {
  POLLING_INTERVAL: 2000,
  POLLING_TIMEOUT: 600_000,
  PROCESSING_STATUS: 'PROCESSING',
  SUCCESS_STATUS: 'COMPLETED',
  FAILURE_STATUS: 'FAILED',
} as const;

export const platform = getPlatformName();

const isIos = platform === 'ios';

/** Where the gateway's pages return to. */
export const { PAYMENT_END_URL } = BRAND_CONFIG;

// Android knows an app by its package, iOS by its link.
export const PHONEPE_PACKAGE = isIos ? BRAND_CONFIG.PHONEPE_IOS_PACKAGE : BRAND_CONFIG.PHONEPE_PACKAGE;
export const GOOGLEPAY_PACKAGE = isIos ? BRAND_CONFIG.GOOGLEPAY_IOS_PACKAGE : BRAND_CONFIG.GOOGLEPAY_PACKAGE;
export const PAYTM_PACKAGE = isIos ? BRAND_CONFIG.PAYTM_IOS_PACKAGE : BRAND_CONFIG.PAYTM_PACKAGE;
