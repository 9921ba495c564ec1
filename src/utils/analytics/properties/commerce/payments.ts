/*
 * Builds the properties of events from the payment page to the thank-you page. Viewing, paying and
 * adding a method start from `getCartDetailsForAnalytics` and share `contentsBlock`; choosing a
 * method and the thank-you page read the cart facts directly. Eligibility needs no cart at all: it
 * renames the event's flags and adds a property for each payment method on offer. Where blocks are
 * spread, properties written later win, so the order matters.
 */
import get from 'es-toolkit/compat/get';
import toLower from 'es-toolkit/compat/toLower';

import type { IAnalyticsDataLayer } from '../../hub/types';
import type { Properties, PropertyBuilder } from '../types';
import { basketBlock, cartType, readCart } from './cart';
import { type ConsultationFacts, slotsText } from './checkout';
import { walletBalance } from './customer';
import { getCartDetailsForAnalytics } from './paymentSummary';

/**
 * `as const` keeps the values as literal types, so a union of providers can be drawn from the
 * object.
 */
export const PAYMENT_PROVIDERS = {
  JUSPAY: 'juspay',
  GOKWIK: 'gokwik',
  COD: 'checkmo',
  CRED_PAY: 'cred',
  UNKNOWN: 'unknown',
  SIMPLPAYIN3: 'simpl',
} as const;

/**
 * Compared with the event's `type`: for cash the amount is the cart's total and the wallet counts
 * as unused.
 */
const CASH_ON_DELIVERY = 'CASH_ON_DELIVERY';

/** The payment page recommends methods in sections of their own. */
interface OfferedSections {
  readonly preferredEnabled?: boolean;
  readonly recommendedEnabled?: boolean;
}

/**
 * Takes a whole summary and picks the groups it needs, so that three events name the contents
 * alike. The gift count goes out as a number, 0 included, where the cart events send the text '0'.
 */
const contentsBlock = ({
  dataLayerValues,
  dataLayerProductValues: products,
  paymentSummaryValues: prices,
}: ReturnType<typeof getCartDetailsForAnalytics>): Properties => ({
  'Product ID': products.product_id,
  'product Name': products.title,
  'Sku Code': products.sku,
  'Total Items': products.totalItems,
  'Rx Product': dataLayerValues.hasRx,
  'Shipping Charged': prices.shippingApplied,
  'Shipping Amount': prices.shippingAmount,
  'Discount Amount': prices.discountAmount,
  'Free Gift Items': products.freeGifts,
  URL: products.url,
});

interface PayClicked extends OfferedSections {
  readonly type?: string;
  readonly paymentProvider?: string;
  readonly hideCod?: boolean;
  readonly paymentType?: string;
  readonly isSavedCard?: boolean;
  readonly savedCardsCount?: number;
  readonly tokenize?: boolean;
  readonly source?: string;
  readonly rechargeAmount?: number | string;
  readonly section?: string;
}

/**
 * The saved-card facts come from the event here, not from the data layer: a count of 2 gives true
 * and 2, none gives false and 0. A missing `section` comes out of `toLower` as ''.
 */
export const processPayClicked: PropertyBuilder<PayClicked> = (data, dataLayer) => {
  // `hideCod` passes through the summary and comes back as `isCODBlocked`, false when absent.
  const cart = getCartDetailsForAnalytics(dataLayer, data.hideCod);
  const { discountValues: discounts } = cart;
  // With a total of 1200 and a display price of 1150, cash reports 1200 and any other type 1150.
  const isCash = data.type === CASH_ON_DELIVERY;
  return {
    amount: isCash ? discounts.totalAmount : discounts.amountAfterDiscountApply,
    'Method Type': get(data, 'type', ''),
    Method: get(data, 'paymentProvider', ''),
    ...contentsBlock(cart),
    'Coupon Code': discounts.couponValue,
    'Coupon Applied': discounts.couponApplied,
    'Wallet Balance': discounts.walletPoints,
    'Wallet Used': !isCash && discounts.walletUsed,
    'Cart Type': cartType(cart.dataLayerValues.hasRx),
    'COD blocked': discounts.isCODBlocked,
    'Payment Type': data.paymentType || '',
    'Saved Card': Boolean(data.savedCardsCount),
    'Number of Saved Cards': data.savedCardsCount || 0,
    'Saved Card Used': get(data, 'isSavedCard', false),
    'Card Saved': get(data, 'tokenize', false),
    'Checkout Type': get(data, 'source', 'Cart Checkout'),
    'Preferred Method Enabled': get(data, 'preferredEnabled', false),
    'Recommended Method Enabled': get(data, 'recommendedEnabled', false),
    Subtotal: cart.paymentSummaryValues.subtotal,
    'Wallet Recharge Amount': get(data, 'rechargeAmount', '-'),
    'Net Payable Amount': discounts.netPayableAmount,
    Section: toLower(data.section),
  };
};

interface PaymentViewed extends ConsultationFacts, OfferedSections {
  readonly paymentType?: string;
  readonly methodRanking?: string;
  /** Whether the wallet is applied. */
  readonly isApplied?: boolean;
  readonly source?: string;
  readonly isFullAmountCoveredByWallet?: boolean;
}

export const processPaymentView: PropertyBuilder<PaymentViewed> = (data, dataLayer) => {
  // The coupon fields below come from the event's code. 'Wallet Used' is what the cart says and
  // 'Wallet Applied' what the event says, so the two may differ.
  const cart = getCartDetailsForAnalytics(dataLayer);
  const { discountValues: discounts, paymentSummaryValues: prices } = cart;
  return {
    amount: prices.totalPayableAmount,
    ...contentsBlock(cart),
    'RX Exists': data.prescriptionAvailable || {},
    'IA Available': data.iaAvailable || false,
    'Appointment Exists': data.appointmentAvailable || false,
    'Slots Chosen': slotsText(data.slotsChosen),
    'Slots Available': data.slotsAvailable || false,
    'Coupon Code': data.couponCodeValue,
    'Coupon Applied': Boolean(data.couponCodeValue),
    'Wallet Balance': discounts.walletPoints,
    'Wallet Used': discounts.walletUsed,
    'Cart Type': cartType(cart.dataLayerValues.hasRx),
    'Payment Type': data.paymentType || '',
    'Method Ranking': data.methodRanking || '',
    'Wallet Applied': data.isApplied || false,
    source: get(data, 'source', 'Cart Checkout'),
    'Preferred Method Enabled': get(data, 'preferredEnabled', false),
    'Recommended Method Enabled': get(data, 'recommendedEnabled', false),
    Subtotal: prices.subtotal,
    'Net Payable Amount': discounts.netPayableAmount,
    'Full Amount Covered By Wallet': get(data, 'isFullAmountCoveredByWallet', false),
  };
};

/**
 * The default covers a missing count only; null passes through and reads as no saved card.
 */
const savedCardsCount = (dataLayer: IAnalyticsDataLayer): unknown => get(dataLayer, 'savedCardsCount', 0);

/**
 * Only the section varies with the event; method and type are constants, and cart, coupon and card
 * count come from the data layer.
 */
export const processAddPaymentMethods: PropertyBuilder<{ readonly method?: string }> = ({ method }, dataLayer) => {
  const cart = getCartDetailsForAnalytics(dataLayer);
  const { discountValues: discounts } = cart;
  return {
    amount: cart.paymentSummaryValues.totalPayableAmount,
    'Method Type': 'CARD',
    Method: 'Juspay',
    ...contentsBlock(cart),
    'Coupon Code': discounts.couponValue,
    'Coupon Applied': Boolean(discounts.couponApplied),
    'Wallet Balance': discounts.walletPoints,
    'Wallet Used': discounts.walletUsed,
    'Cart Type': cartType(cart.dataLayerValues.hasRx),
    'Saved Card': Boolean(savedCardsCount(dataLayer)),
    'Number of Saved Cards': savedCardsCount(dataLayer),
    Section: toLower(method),
  };
};

interface PaymentSelected extends OfferedSections {
  readonly type?: string;
  readonly paymentProvider?: string;
  readonly methodRank?: number | string;
  readonly walletRank?: number | string;
  readonly hideCod?: boolean;
  readonly paymentType?: string;
  readonly savedCardsCount?: number;
  readonly source?: string;
  readonly method?: string;
}

/**
 * Reads the facts without the payment summary, and the two fall back differently: a product that
 * skips the cart is named here by its `id`, with `urlKey` as URL, where the summary uses `urlKey`
 * and `productUrl`. The subtotal is read from the cart again and stays undefined if absent, where
 * `readCart` would give 0.
 */
export const processPaymentSelected: PropertyBuilder<PaymentSelected> = (data, { cart, product_pdp, user }) => {
  const facts = readCart(cart);
  // Asked only when the cart's joined text is empty, as it is without lines.
  const seen = (field: string): unknown => get(product_pdp, field);
  // For anything but cash the amount is `discountedPrice`, sent as it came: a text '1150' stays a
  // text.
  const isCash = data.type === CASH_ON_DELIVERY;
  return {
    'method type': data.type,
    method: data.paymentProvider,
    amount: (isCash ? facts.totalAmount : facts.discountedPrice) || 0,
    ...basketBlock({
      ...facts,
      product_ids: facts.product_ids || seen('id'),
      titles: facts.titles || seen('title'),
      skus: facts.skus || seen('sku'),
    }),
    'Discount Amount': facts.discountAmount,
    'Free Gift Items': facts.freeGifts || '0',
    'Wallet Balance': walletBalance(user),
    'Wallet Used': !isCash && facts.walletUsed,
    URL: facts.urls || seen('urlKey'),
    'Coupon Applied': facts.couponApplied,
    'Coupon Code': facts.couponValue,
    'Cart Type': cartType(facts.hasRx),
    'Method Rank': data.methodRank || '',
    'Wallet Rank': data.walletRank || '',
    'COD blocked': data.hideCod || false,
    'Payment Type': data.paymentType || '',
    'Saved Card': Boolean(data.savedCardsCount),
    'Number of Saved Cards': data.savedCardsCount,
    'Checkout Type': get(data, 'source', 'Cart Checkout'),
    'Preferred Method Enabled': get(data, 'preferredEnabled', false),
    'Recommended Method Enabled': get(data, 'recommendedEnabled', false),
    Subtotal: get(cart, 'billingSummary.analyticsInfo.subtotal'),
    Section: toLower(data.method),
  };
};

interface PaymentEligibility extends OfferedSections {
  readonly hideCod?: boolean;
  readonly isSimplBnplEligible?: boolean;
  readonly isLazyPayEligible?: boolean;
  readonly isCredEligible?: boolean;
  readonly paymentType?: string;
  readonly simplErrorCode?: string;
  /** Those of the payment page, as the back end sent them. */
  readonly sections?: unknown;
  /** Further facts go out under their own names. */
  readonly [fact: string]: unknown;
}

/** Sections that can't be read end the list. */
function listMethods(sections: unknown): readonly unknown[] {
  // Filled section by section, so what was read before an unreadable section is kept.
  const methods: unknown[] = [];
  for (const section of Array.isArray(sections) ? sections : []) {
    const sectionType: unknown = get(section, 'sectionType');
    // A section of an unknown type adds nothing and does not end the reading. The default covers a
    // compound section without `methods`; null there is no list and does end it.
    const ofSection: unknown = sectionType === 'compound' ? get(section, 'methods', []) : [];
    if (!Array.isArray(ofSection)) break;
    // A solo section is itself the method, with `analytics` directly on it; a compound one holds
    // several.
    methods.push(...(sectionType === 'solo' ? [section] : ofSection));
  }
  // Nameless entries must go, or they would become keys such as 'undefined' in the properties.
  return methods.map((method): unknown => get(method, 'analytics.method')).filter(Boolean);
}

/**
 * Fields named in the parameter go out only under their new names, and `sections` only as method
 * names; whatever remains in `others` is passed on. Methods come last, so one named like another
 * property replaces it with true. Defaults stand in for undefined, not for null.
 */
export const processPaymentEligibilty: PropertyBuilder<PaymentEligibility> = (
  {
    hideCod = false,
    isSimplBnplEligible = false,
    isLazyPayEligible = false,
    isCredEligible = false,
    paymentType = 'Order',
    simplErrorCode = '',
    recommendedEnabled = false,
    preferredEnabled = false,
    sections,
    ...others
  },
  dataLayer,
) => ({
  'COD blocked': hideCod,
  'Simpl Enabled': isSimplBnplEligible,
  'Lazypay Enabled': isLazyPayEligible,
  'Cred Enabled': isCredEligible,
  'Saved Card': Boolean(savedCardsCount(dataLayer)),
  'Number of Saved Cards': savedCardsCount(dataLayer),
  'Payment Type': paymentType,
  'Simpl Error Code': simplErrorCode,
  'Recommended Section': recommendedEnabled,
  'Preferred Section': preferredEnabled,
  ...others,
  ...Object.fromEntries(listMethods(sections).map((method) => [method, true])),
});

interface ThankYouPageViewed {
  readonly orderNo?: string | number;
  readonly orderId?: string | number;
  readonly mode?: string;
}

/** Of the cart that was paid: the one in force is empty by now. */
export const processThankYouPageView: PropertyBuilder<ThankYouPageViewed> = (data, dataLayer) => {
  const { user } = dataLayer;
  // The amount keeps its type, so '1150' stays a text, and the total steps in only if the
  // discounted price is missing or 0. For the charge's id, `orderNo` goes before `orderId`.
  const paid = readCart(dataLayer.cartDataForPayment);
  return {
    amount: paid.discountedPrice || paid.totalAmount,
    // The same for every phone; `platform` tells the real one.
    Platform: 'android',
    'Charged ID': data.orderNo || data.orderId,
    'Ph No': user?.phoneNumber || '',
    'Product ID': paid.product_ids,
    'product Name': paid.titles,
    'Sku Code': paid.skus,
    'Total Items': paid.totalItems,
    'Rx Product': paid.hasRx,
    Categories: paid.categories,
    'Shipping Charged': paid.shippingApplied,
    'Shipping Amount': paid.shippingAmount,
    'Discount Amount': paid.discountAmount,
    'Free Gift Items': paid.freeGifts || '0',
    'Wallet Balance': walletBalance(user),
    'Wallet Used': paid.walletUsed,
    URL: paid.urls,
    'Coupon Applied': paid.couponApplied,
    'Coupon Code': paid.couponValue,
    customerEmail: user?.email,
    Type: cartType(paid.hasRx),
    mode: get(data, 'mode', ''),
  };
};
