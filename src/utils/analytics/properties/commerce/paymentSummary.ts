/*
 * Sums up cart, customer and product for the payment events in four groups: contents, product
 * texts, prices and discounts. The facts come from `readCart`; a product text that is empty falls
 * back to `product_pdp`, while counts and prices don't. The payment builders pick from the groups
 * and give the properties their final names.
 */
import get from 'es-toolkit/compat/get';

import type { IAnalyticsDataLayer } from '../../hub/types';
import { afterWallet, readCart } from './cart';
import { walletBalance } from './customer';

/** The cart at the moment of paying. Without lines it is the product seen last that gets bought. */
export function getCartDetailsForAnalytics(dataLayer: IAnalyticsDataLayer, isCODBlocked?: boolean | null) {
  const cart = readCart(dataLayer.cart);
  const seen = (field: string): unknown => get(dataLayer.product_pdp, field);
  // Takes the first price that isn't 0 or missing.
  const totalPayableAmount = cart.displayDiscountedPrice || cart.discountedPrice || 0;
  // The net amount starts from this total and not from the payable one above: 1200 less a wallet
  // of 150 is 1050, while the payable amount is 1150.
  const totalAmount = cart.totalAmount || 0;
  return {
    dataLayerValues: {
      cartProducts: cart.lines,
      applyDiscountState: get(dataLayer.cart, 'appliedDiscount') || {},
      hasRx: cart.hasRx || false,
    },
    dataLayerProductValues: {
      title: cart.titles || seen('title'),
      product_id: cart.product_ids || seen('urlKey'),
      sku: cart.skus || seen('sku'),
      totalItems: cart.totalItems,
      url: cart.urls || seen('productUrl'),
      freeGifts: cart.freeGifts,
    },
    paymentSummaryValues: {
      discountAmount: cart.discountAmount,
      shippingAmount: cart.shippingAmount,
      totalPayableAmount,
      shippingApplied: cart.shippingApplied,
      subtotal: cart.subtotal,
    },
    discountValues: {
      walletUsed: cart.walletUsed,
      walletPoints: walletBalance(dataLayer.user),
      isCODBlocked: isCODBlocked || false,
      couponApplied: cart.couponApplied,
      couponValue: cart.couponValue,
      totalAmount,
      amountAfterDiscountApply: totalPayableAmount,
      netPayableAmount: afterWallet(totalAmount, cart),
    },
  };
}
