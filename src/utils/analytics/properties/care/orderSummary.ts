/*
 * Builds the order summary properties for the single product held in `product_pdp`. Product facts
 * come from that entry, wallet, coupon and gift values from the cart details, and amounts from the
 * price rows of the event. The event's rows and the data layer are read separately, so nothing
 * here reconciles one with the other.
 */
import get from 'es-toolkit/compat/get';

import { findValueFromId, type PriceRow } from '../../../prices';
import { getCartDetailsForAnalytics } from '../commerce/paymentSummary';
import type { PropertyBuilder } from '../types';

/**
 * Null is allowed throughout. A null preferred method is reported as null, since `get` falls back
 * for undefined only.
 */
interface OrderSummary {
  readonly amountSummary?: readonly PriceRow[] | null;
  readonly savingSummary?: readonly PriceRow[] | null;
  readonly isPrescriptionAvailable?: boolean | null;
  readonly preferredMethod?: string | null;
  readonly preferredMethodType?: string | null;
  readonly preferredMethodSubType?: string | null;
}

export const orderSummaryProperties: PropertyBuilder<OrderSummary> = (order, dataLayer) => {
  const { amountSummary, savingSummary, isPrescriptionAvailable } = order;
  const { dataLayerProductValues, discountValues } = getCartDetailsForAnalytics(dataLayer);
  // The fallback also applies when `product_pdp` itself is missing; a field that is null stays
  // null.
  const product = (field: string, fallback: unknown): unknown => get(dataLayer.product_pdp, field, fallback);
  // Kept because three properties depend on it. With `isRx` true and no prescription, Cart Type is
  // 'RX' and Appointment Card is true; with a prescription the card turns false.
  const isRx = product('isRx', false);
  return {
    'Product ID': product('urlKey', 0),
    'product Name': product('title', ''),
    'Sku Code': product('sku', ''),
    'Total Items': 1,
    'Rx Product': isRx,
    'Free Gift Items': dataLayerProductValues.freeGifts,
    'Wallet Balance': discountValues.walletPoints,
    'Wallet Used': discountValues.walletUsed,
    URL: product('productUrl', ''),
    'Coupon Applied': discountValues.couponApplied,
    'Coupon Code': discountValues.couponValue,
    'Cart Type': isRx ? 'RX' : 'OTC',
    'COD blocked': discountValues.isCODBlocked,
    'Preferred Method': get(order, 'preferredMethod', ''),
    'Preferred Method Type': get(order, 'preferredMethodType', ''),
    'Preferred Method SubType': get(order, 'preferredMethodSubType', ''),
    'Item Total': findValueFromId(amountSummary, 'ITEM_TOTAL') || 0,
    'Item Discount': findValueFromId(amountSummary, 'ITEM_DISCOUNT') || 0,
    Subtotal: findValueFromId(amountSummary, 'SUBTOTAL') || 0,
    Shipping: findValueFromId(amountSummary, 'SHIPPING') || 0,
    'ZV wallet amount': findValueFromId(amountSummary, 'WALLET_AMOUNT') || 0,
    'Offer Discount': findValueFromId(savingSummary, 'OFFER_DISCOUNT') || 0,
    'Wallet Cashback': findValueFromId(savingSummary, 'WALLET_CASHBACK') || 0,
    'Appointment Card': Boolean(isRx) && !isPrescriptionAvailable,
  };
};
