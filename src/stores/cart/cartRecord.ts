import { isPlainObject, mapValues } from 'es-toolkit';

import { textOf } from '@/lumo/src/utils/serverData';

type Fields = Readonly<Record<string, unknown>>;

export interface CartProduct extends Fields {
  readonly sku: string;
}

/** A line of the cart. */
export interface CartItem extends Fields {
  readonly quantity: number;
  readonly item: CartProduct;
  /** A gift, whose quantity isn't the customer's to change. */
  readonly freeProduct?: boolean;
  readonly upSellData?: Fields | null;
}

interface IDiscount extends Fields {
  readonly isApplied?: boolean;
  /** The coupon's code, or how much of the wallet is used. */
  readonly value?: string | number;
}

export interface CartPricing {
  readonly actualPrice?: number;
  /** What is left to pay. 0 is an order without payment. */
  readonly discountedPrice?: number;
  readonly displayDiscountedPrice?: number;
  readonly discountText?: string;
  readonly savingsBottomText?: string | number;
  readonly subTotal?: number;
}

/** The cart as the back end holds it. */
export interface CartRecord extends Fields, CartPricing {
  readonly id: string;
  readonly totalItems: number;
  /** What is to be paid, mostly as a text. */
  readonly totalAmount: string | number;
  readonly savedAmount: string | number;
  readonly appliedDiscount: Fields & { readonly discount?: Readonly<Partial<Record<'coupon' | 'wallet', IDiscount>>> };
  readonly products: readonly CartItem[];
  readonly recommended: readonly Fields[];
  /** A `CartPricing`, or the rows of the bill. */
  readonly pricing: unknown;
  readonly rxStatus: {
    readonly hasRx?: boolean;
    readonly hasPseudoRx?: boolean;
    readonly rxCategories?: readonly string[];
  };
  readonly prescription: Fields;
  readonly checkoutInfo?: Fields & { readonly paymentInfo?: Fields; readonly milestoneTier?: Fields };
  readonly milestoneProducts?: readonly Fields[];
  readonly billingSummary?: Fields & { readonly analyticsInfo?: { subtotal?: number; discountAmount?: number } };
  readonly walletCallout?: Fields;
  readonly byokProducts?: Fields;
  /** Which of its layouts the cart page shows. */
  readonly cartUi?: string;
}

export const cartInitialState: CartRecord = {
  id: '',
  totalItems: 0,
  totalAmount: '',
  savedAmount: '',
  appliedDiscount: {},
  products: [],
  recommended: [],
  pricing: [],
  rxStatus: {},
  prescription: {},
};

const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isPlainObject) : []);

const LISTS = ['recommended', 'milestoneProducts'];
const RECORDS = [
  'appliedDiscount',
  'rxStatus',
  'prescription',
  'checkoutInfo',
  'billingSummary',
  'walletCallout',
  'byokProducts',
];

function readField(value: unknown, field: string): unknown {
  if (field === 'products') return listOf(value).filter(({ item }) => isPlainObject(item));
  if (LISTS.includes(field)) return listOf(value);
  return RECORDS.includes(field) && !isPlainObject(value) ? cartInitialState[field] : value;
}

/** What an answer tells of the cart, safe to read. Some answers tell only a part of it. */
export function readCart({ id, totalItems, cartCount, ...others }: Fields): Partial<CartRecord> {
  const count = cartCount || (totalItems ?? cartCount);
  return {
    ...mapValues(others, readField),
    ...(textOf(id) && { id: textOf(id) }),
    ...(count !== undefined && count !== null && { totalItems: Number(count) || 0 }),
  };
}
