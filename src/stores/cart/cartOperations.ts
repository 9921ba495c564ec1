import { API_URL } from '@/config/apiUrl';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { CartRecord } from './cartRecord';
import { askForCart, catchUpWithCart, changeAndAskForCart, changeCart, type IChange } from './cartRequests';
import { inTurn } from './inTurn';
import { useCartStore } from './useCartStore';

// Each operation resolves to whether it worked, and has told the customer when it didn't.

export const CART_ADD_ACTION = 'add';
export const CART_REMOVE_ACTION = 'remove';
/** Sets the quantity; 0 removes the product. */
export const CART_UPDATE_ACTION = 'update';
export const APPLY_DISCOUNT_COUPON = 'coupon';
export const APPLY_DISCOUNT_WALLET = 'wallet';

const { getState: store } = useCartStore;

const markLoading = () => store().setCartLoading(true);

/** Products are on their way in, and only the back end knows their SKUs. */
function markFilling(): void {
  store().setCartItemLoading('');
  markLoading();
}

/** Only the count of the items and the data of the small cart. */
export const fetchMiniCart = (): Promise<boolean> => inTurn(markLoading, () => askForCart({ minicart: true }));

/** The short form asks only when there is a cart. */
export function fetchCart(isMini = false): Promise<boolean> {
  return inTurn(markLoading, async () => {
    if (!isMini) return askForCart();
    if (await ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID)) return askForCart({ minicart: true });
    store().setInitialCartLoaded();
    return true;
  });
}

/** For a page on the way to the payment, which shows no cart. */
export const fetchUnseenCart = (): Promise<boolean> => inTurn(markLoading, () => askForCart({}, { isSeen: false }));

/** For a page that shows the cart, when the customer comes to it. */
export const openCart = (): Promise<boolean> => inTurn(markLoading, catchUpWithCart);

type CartAction = typeof CART_ADD_ACTION | typeof CART_REMOVE_ACTION | typeof CART_UPDATE_ACTION;

interface IAnswerForm {
  /** The answer is to tell only the count of the items. */
  isMiniCart?: boolean;
  /** 1 for a purchase that passes by the cart page. */
  isOneClickCheckout?: number;
}

const readAnswerForm = ({ isMiniCart, isOneClickCheckout }: IAnswerForm) => ({
  minicart: isMiniCart || undefined,
  oneClickCheckout: isOneClickCheckout || undefined,
});

interface IProductChange extends IAnswerForm {
  product: { readonly sku: string };
  quantity?: number;
}

export function updateCartItem({
  action,
  product: { sku },
  quantity = 1,
  ...form
}: IProductChange & { action: CartAction }): Promise<boolean> {
  const cartItems = [{ action, qty: quantity, sku }];
  return changeCart({
    mark() {
      store().setCartItemLoading(sku);
      // Some cards look for themselves in this list.
      store().setItemsBeingUpdated([sku]);
    },
    body: { cartItems },
    params: readAnswerForm(form),
    isAnnounced: true,
    report({ isError, message = '' }) {
      if (!isError) return;
      analytics.trigger(EVENT_MAP.ADD_TO_CART_FAILED, { error: message, cartItems: JSON.stringify(cartItems) });
    },
  });
}

export const onAddToCartLocalCart = (addition: IProductChange): Promise<boolean> =>
  updateCartItem({ ...addition, action: CART_ADD_ACTION });

export const removeFromCart = (removal: IProductChange): Promise<boolean> =>
  updateCartItem({ ...removal, action: CART_UPDATE_ACTION, quantity: 0 });

interface IReportedAddition extends IProductChange {
  /** Reports the add, for callers that don't do so themselves. */
  shouldTriggerEvent?: boolean;
  source?: string;
  baseProductUrlKey?: string;
}

export function onAddToCartV2({
  shouldTriggerEvent,
  source,
  baseProductUrlKey,
  ...addition
}: IReportedAddition): Promise<boolean> {
  const { product } = addition;
  if (shouldTriggerEvent) analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source, baseProductUrlKey });
  return onAddToCartLocalCart(addition);
}

interface IMultiUpdate {
  items?: readonly { action: CartAction; quantity: number; product?: { readonly sku?: string } }[];
  isMiniCart?: boolean;
}

/** What the back end is told of each product. */
export const parseMultiUpdateProductData = ({ items = [] }: IMultiUpdate) =>
  items.map(({ action, quantity, product }) => ({ action, qty: quantity, sku: product?.sku ?? '' }));

interface ICartItems {
  items?: ReturnType<typeof parseMultiUpdateProductData>;
  isMiniCart?: boolean;
}

/** Changes several products in one step. */
export async function addMultipleProductsToCart({ items = [], ...form }: ICartItems): Promise<boolean> {
  if (!items.length) return true;
  return changeCart({
    mark() {
      store().setCartItemLoading('');
      store().setItemsBeingUpdated(items.map(({ sku }) => sku));
    },
    body: { cartItems: items },
    params: readAnswerForm(form),
    isAnnounced: true,
  });
}

export const onMultiUpdateCartV2 = ({ items, isMiniCart }: IMultiUpdate): Promise<boolean> =>
  addMultipleProductsToCart({ items: parseMultiUpdateProductData({ items }), isMiniCart });

interface ISetOfProducts {
  /** Quantities by URL key. */
  products?: object;
  /** A doctor has put the set together. */
  doctor?: boolean;
  source?: string;
  coupon?: string;
  /** The set takes the place of what the cart holds. */
  emptyCart?: boolean;
}

/** Adds a set of products in one step. */
export function multiAddAtc({
  products = {},
  doctor = false,
  source = '',
  coupon = '',
  emptyCart = false,
}: ISetOfProducts): Promise<boolean> {
  return changeCart({
    mark: markFilling,
    path: 'cart/multi-product-atc',
    body: { products, doctor, coupon, emptyCart },
    report({ cart, isError }) {
      if (!cart || isError) return;
      const kitLines = cart.byokProducts?.products ?? [];
      const products = kitLines.length > 0 ? kitLines : (cart.products ?? []);
      analytics.trigger(EVENT_MAP.MULTI_ADD_TO_CART, { products, source });
    },
  });
}

/** Puts the items of an earlier order into the cart once more. */
export const addOrderToCart = (orderId?: string): Promise<boolean> =>
  inTurn(markFilling, () => changeAndAskForCart(API_URL.REORDER_WITH_ORDER_ID({ orderId })));

interface IDiscountChange extends Pick<IChange, 'showRefusal'> {
  isApply: boolean;
  /** The coupon's code, or how many points of the wallet. */
  value: string;
  type?: typeof APPLY_DISCOUNT_COUPON | typeof APPLY_DISCOUNT_WALLET;
}

function couponRefusalIn({ appliedDiscount: { discountStatus, message } = {} }: Partial<CartRecord>) {
  const status = discountStatus?.coupon ?? message;
  return status?.type === 'warning' ? (status.label ?? '') : undefined;
}

export function applyDiscount({
  isApply,
  value,
  type = APPLY_DISCOUNT_COUPON,
  showRefusal,
}: IDiscountChange): Promise<boolean> {
  return changeCart({
    mark: () => store().setDiscountBeingUpdated(),
    path: isApply ? 'cart/apply-discount' : 'cart/remove-discount',
    body: { type, value },
    refusalIn: isApply && type === APPLY_DISCOUNT_COUPON ? couponRefusalIn : undefined,
    showRefusal,
  });
}

export const onCouponDiscount = (type: IDiscountChange['type'], isApply: boolean, value: string): Promise<boolean> =>
  applyDiscount({ type, isApply, value });
