import type { PropertyBuilders } from '../types';
import * as addresses from './addresses';
import * as addToCart from './addToCart';
import * as checkout from './checkout';
import * as discounts from './discounts';
import * as orders from './orders';
import * as payments from './payments';
import * as products from './products';

export { processCartViewedForCt } from './checkout';
export { getPhoneWithCountryCode } from './customer';
export { PAYMENT_PROVIDERS } from './payments';
export { getCartDetailsForAnalytics } from './paymentSummary';

/** Events of products, the cart, addresses, payments and orders. */
export const COMMERCE_BUILDERS = {
  PRODUCT_CARD_CLICKED: products.processProductCardClicked,
  PRODUCT_PAGE_VIEWED: products.processProductPageView,
  PD_SWITCH_CLICK: products.processPDSwitch,
  VARIANT_CLICK: products.variantClicked,
  VIEW_ALL_IMAGES_SEEN: products.processViewImagesSeen,
  PDP_SECTION_VIEWED: products.processPDPSectionViewed,
  SEARCH_USED: products.processSearchUsed,

  ADD_TO_CART_CLICK: addToCart.processAddToCart,
  MULTI_ADD_TO_CART: addToCart.processMultiAddToCart,
  BUY_NOW_CLICKED: addToCart.processBuyNow,
  BUYNOW_CHECKOUT: addToCart.processBuyNowUpsell,

  /** CleverTap has a form of its own. */
  CART_VIEWED: checkout.processCartViewedForMp,
  CHECKOUT_CLICKED: checkout.processCheckoutClicked,
  DELIVERY_DATE_CHECKED: checkout.processDeliveryDateCheck,

  ADDRESS_SEEN: addresses.processAddressSeen,
  ADDRESS_DELETED_NEW: addresses.processAddressDelete,
  ADDRESS_EDIT: addresses.processAddressEdit,
  ADDRESS_FILLED: addresses.processAddressFilled,

  PAYMENT_VIEWED: payments.processPaymentView,
  PAYMENT_ELIGIBILITY: payments.processPaymentEligibilty,
  PAYMENT_SELECTED: payments.processPaymentSelected,
  PAYMENT_METHOD_ADDED: payments.processAddPaymentMethods,
  PAY_CLICKED: payments.processPayClicked,
  THANKYOU_PAGE_VIEW: payments.processThankYouPageView,

  APPLY_DISCOUNT_CLICKED: discounts.processApplyDiscount,
  COUPON_CODE: discounts.processCouponCode,
  INCENTIVE_CLICKED: discounts.processIncentiveClicked,
  WALLET_PAY_CLICKED: discounts.processWalletRecharge,

  CANCEL_ORDER_CONFIRMED: orders.processCancelOrder,
  CANCEL_ORDER_CLICKED_WALLET_POINTS: orders.processCancelOrderClickedWalletPoints,
  RX_CART_VIEWED: orders.processAppointmentID,
  APPOINTMENT_RESCHEDULED: orders.processAppointmentID,
  OTP_FILLED: orders.processOTPVerified,
} satisfies PropertyBuilders;
