/*
 * Turns a cart of unknown shape into flat facts that several property builders share, so that
 * missing branches are dealt with in one place. `readCart` gathers the lines first and derives the
 * joined texts and counts from them, then reads prices, wallet and coupon by path. Its result goes
 * to `afterWallet` for the amount left to pay, and to `basketBlock`, which gives the facts the
 * property names that events carry. Nothing is kept between calls.
 */
import { round } from 'es-toolkit';
import get from 'es-toolkit/compat/get';

import type { Properties } from '../types';

export type CartFacts = ReturnType<typeof readCart>;

/** What events tell of a cart. Whatever the cart lacks counts as empty. */
export function readCart(cart: unknown) {
  // The fallback stands in for undefined only; a null in the cart comes through as null.
  const field = (path: string, fallback?: unknown): unknown => get(cart, path, fallback);
  const linesAt = (path: string): readonly unknown[] => {
    const lines = field(path);
    return Array.isArray(lines) ? lines : [];
  };
  // A kit's lines aren't among the others.
  const lines = [...linesAt('products'), ...linesAt('byokProducts.products')];
  // Join writes a missing value as empty text, so places still match across the lists: no title,
  // then Comb gives ',Comb'. No lines give ''.
  const ofItems = (name: string): string => lines.map((line): unknown => get(line, ['item', name])).join();
  const shippingAmount = field('billingSummary.analyticsInfo.shippingAmount', 0);
  return {
    lines,
    product_ids: ofItems('urlKey'),
    titles: ofItems('title'),
    skus: ofItems('sku'),
    urls: ofItems('productURL'),
    categories: ofItems('category'),
    totalItems: lines.length,
    freeGifts: lines.filter((line) => Boolean(get(line, 'freeProduct'))).length,
    hasRx: field('rxStatus.hasRx'),
    displayDiscountedPrice: field('displayDiscountedPrice'),
    discountedPrice: field('discountedPrice'),
    totalAmount: field('totalAmount'),
    shippingAmount,
    shippingApplied: Number(shippingAmount) > 0,
    discountAmount: field('billingSummary.analyticsInfo.discountAmount', 0),
    subtotal: field('billingSummary.analyticsInfo.subtotal', 0),
    walletUsed: field('appliedDiscount.discount.wallet.isApplied') || false,
    walletValue: field('appliedDiscount.discount.wallet.value') || 0,
    couponApplied: field('appliedDiscount.discount.coupon.isApplied') || false,
    couponValue: field('appliedDiscount.discount.coupon.value') || '',
  };
}

/** What of an amount is left to pay. */
export const afterWallet = (amount: unknown, { walletUsed, walletValue }: CartFacts): unknown =>
  walletUsed ? round(Number(amount) - Number(walletValue), 2) : amount;

export const cartType = (hasRx: unknown): 'RX' | 'OTC' => (hasRx ? 'RX' : 'OTC');

/**
 * The values are unknown so that a caller may put other texts in place of the cart's, as
 * `processPaymentSelected` does.
 */
type Basket = Record<
  'product_ids' | 'titles' | 'skus' | 'totalItems' | 'hasRx' | 'shippingApplied' | 'shippingAmount',
  unknown
>;

/** How the events on the way to an order name the contents of a cart. */
export const basketBlock = (basket: Basket): Properties => ({
  'Product ID': basket.product_ids,
  'product Name': basket.titles,
  'Sku Code': basket.skus,
  'Total Items': basket.totalItems,
  'Rx Product': basket.hasRx,
  'Shipping Charged': basket.shippingApplied,
  'Shipping Amount': basket.shippingAmount,
});
