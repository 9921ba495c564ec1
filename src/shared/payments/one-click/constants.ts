import { PAYMENT_CONSTANT } from '@/shared/payments/engine';

/** How events and the payment page know this way of buying. */
export const ONE_CLICK_SOURCE = 'Buy Now One Click';

/** Ids of the summary's rows. */
export const ITEM_TOTAL = 'ITEM_TOTAL';
export const WALLET_AMOUNT = 'WALLET_AMOUNT';
export const WALLET_CASHBACK = 'WALLET_CASHBACK';

/** An order of which the wallet leaves nothing to pay. */
export const ZERO_ORDER = {
  amount: 0,
  method: PAYMENT_CONSTANT.CASH_ON_DELIVERY,
  paymentType: 'ORDER',
  paymentPartner: 'checkmo',
  analytics: { source: ONE_CLICK_SOURCE },
};
