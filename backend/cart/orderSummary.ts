import { round } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { orderSummary as summaryShape } from '@/shared/payments/one-click/shapes';

import { rupees } from '../rupees.ts';
import type { Bill } from './bill.ts';

const GREEN = '#1B7F4B';
const CASHBACK_PERCENT = 2;

/** The app reads the number out of the text, where a hyphen would make it a negative one. */
const takenOff = (amount: number) => ({ value: `– ${rupees(amount)}`, valueColor: GREEN });

/** The bill as the sheet that buys in one click shows it. */
export function orderSummary({ listPrice, subtotal, couponDiscount, shipping, fromWallet, toPay, saved }: Bill) {
  const cashback = Math.floor((toPay * CASHBACK_PERCENT) / 100);
  return {
    paymentSummary: { totalPayableAmount: toPay, totalSaving: round(saved + cashback, 2) },
    amountSummary: [
      { id: 'ITEM_TOTAL', title: 'Item total', value: rupees(listPrice) },
      { id: 'ITEM_DISCOUNT', title: 'Discount', ...takenOff(saved), showDashedLine: true },
      { id: 'SUBTOTAL', title: 'Subtotal', value: rupees(round(subtotal - couponDiscount, 2)) },
      { id: 'SHIPPING', title: 'Shipping', value: rupees(shipping) },
      { id: 'WALLET_AMOUNT', title: 'From your wallet', ...takenOff(fromWallet), showDashedLine: true },
    ],
    savingSummary: [
      { id: 'OFFER_DISCOUNT', title: 'Offer discount', amount: saved },
      { id: 'WALLET_CASHBACK', title: 'Wallet cashback after delivery', amount: cashback },
    ].flatMap(({ amount, ...row }) => (amount > 0 ? [{ ...row, value: rupees(amount) }] : [])),
  } satisfies Partial<Sent<typeof summaryShape>>;
}
