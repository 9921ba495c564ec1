import type { Sent } from '@/core/shape';
import type { billingSummary as summaryShape } from '@/stores/cart/billingSummary';

import { FREE_SHIPPING_FROM } from '../data/offers.ts';
import { rupees } from '../rupees.ts';
import type { Bill } from './bill.ts';

const GREEN = '#1B7F4B';
const GREY = '#666666';

function chargesAndSavings({ listPrice, subtotal, couponDiscount, shipping, fromWallet }: Bill) {
  const savings = [
    { label: 'Product Discount', amount: listPrice - subtotal },
    { label: 'Coupon Discount', amount: couponDiscount },
    { label: 'Wallet', amount: fromWallet },
  ];
  return [
    { label: 'Item Total', value: rupees(listPrice) },
    {
      label: 'Shipping Charges',
      value: rupees(shipping),
      subText: `Free for products worth ${rupees(FREE_SHIPPING_FROM)} and more`,
      subTextColor: GREY,
    },
    ...savings
      .filter(({ amount }) => amount > 0)
      .map(({ label, amount }) => ({ label, value: rupees(-amount), valueColor: GREEN })),
  ];
}

const sum = ({ toPay }: Bill) => ({ label: 'To Pay', value: rupees(toPay), isBoldText: true });

export const priceRows = (bill: Bill) => [...chargesAndSavings(bill), sum(bill)];

export function billingSummary(bill: Bill, origin: string) {
  const { subtotal, saved, shipping } = bill;
  return {
    title: 'Price Details',
    subtitle: 'All taxes included',
    lineItems: [
      ...chargesAndSavings(bill),
      { label: 'Payment Fee', value: 'Free', valueColor: GREEN, billingSummary: false },
      { isSeparator: true },
      sum(bill),
    ],
    bottomCallout:
      saved > 0
        ? { text: `You save <b>${rupees(saved)}</b> on this order`, icon: `${origin}/images/icons/arrived.svg` }
        : {},
    analyticsInfo: { subtotal, discountAmount: saved, shippingAmount: shipping },
  } satisfies Sent<typeof summaryShape>;
}
