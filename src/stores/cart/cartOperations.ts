import { API_URL } from '@/config/apiUrl';
import { flag, record } from '@/core/shape';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { inTurn } from '@/session/changes';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { CartRecord } from './cartRecord';
import { askForCart, cartAddress, catchUpWithCart, type IAskingOptions } from './cartRequests';
import { changeCart, type ICartChange } from './changeCart';
import { expectMorePieces, expectPieces, type ICartItem } from './expectPieces';
import { isToldInShort, useCartStore, watchCart, whileShown } from './useCartStore';

// Each operation resolves to whether it worked, and has told the customer when it didn't.

export const CART_ADD_ACTION = 'add';
export const CART_REMOVE_ACTION = 'remove';
/** Sets the quantity; 0 removes the product. */
export const CART_UPDATE_ACTION = 'update';
export const APPLY_DISCOUNT_COUPON = 'coupon';
export const APPLY_DISCOUNT_WALLET = 'wallet';

const { getState: store } = useCartStore;

/** Products are on their way in, and only the back end knows their SKUs. */
const FILLING = { isCartLoading: true, isCartUpdating: true, itemBeingUpdated: '' };

/** In the order of the calls, among the changes: else a late answer would bring back what those have changed. */
async function fetchInTurn(ask: () => Promise<boolean>): Promise<boolean> {
  const isSameCart = watchCart();
  return whileShown({ isCartLoading: true }, async () => {
    const isIn = await inTurn('cart', async () => isSameCart() && ask());
    return isIn ?? false;
  });
}

/** Only the count of the items and the data of the small cart. */
export const fetchMiniCart = (options?: IAskingOptions): Promise<boolean> =>
  fetchInTurn(() => askForCart({ minicart: true }, options));

/** The short form asks only when there is a cart. */
export function fetchCart(isMini = false): Promise<boolean> {
  return fetchInTurn(async () => {
    if (!isMini) return askForCart();
    if (await ProtectedStorageAsync.getItem(STORAGE_KEYS.CART_ID)) return askForCart({ minicart: true });
    store().setInitialCartLoaded();
    return true;
  });
}

/** Asks only when what has come meanwhile left something out. */
export const renewCart = (): Promise<boolean> =>
  fetchInTurn(async () => {
    const isKnown = !store().isOutdated;
    return (isKnown && !isToldInShort(store())) || askForCart({}, { isQuiet: true, isKnown });
  });

/** For a page that shows the cart, when the customer comes to it. */
export const openCart = (): Promise<boolean> => fetchInTurn(catchUpWithCart);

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
}: IProductChange & { action: ICartItem['action'] }): Promise<boolean> {
  const cartItems = [{ action, qty: quantity, sku }];
  return changeCart({
    shows: { isCartUpdating: true, itemBeingUpdated: sku, itemsBeingUpdated: [sku] },
    body: { cartItems },
    params: readAnswerForm(form),
    foresee: () => expectPieces(cartItems),
    doneText: action === CART_ADD_ACTION ? 'Your product is in the cart.' : undefined,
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
  items?: readonly { action: ICartItem['action']; quantity: number; product?: { readonly sku?: string } }[];
  isMiniCart?: boolean;
}

/** What the back end is told of each product. */
export const parseMultiUpdateProductData = ({ items = [] }: IMultiUpdate) =>
  items.map(({ action, quantity, product }) => ({ action, qty: quantity, sku: product?.sku ?? '' }));

interface ICartItems {
  items?: ReturnType<typeof parseMultiUpdateProductData>;
  isMiniCart?: boolean;
}

/** Whoever comes back and asks for the same products again, while they are still on their way, doesn't want them twice. */
const wishFor = (products: object) => ({ about: JSON.stringify(products) });

/** Changes several products in one step. */
export async function addMultipleProductsToCart({ items = [], ...form }: ICartItems): Promise<boolean> {
  if (!items.length) return true;
  return changeCart({
    shows: { isCartUpdating: true, itemBeingUpdated: '', itemsBeingUpdated: items.map(({ sku }) => sku) },
    wish: wishFor(items),
    body: { cartItems: items },
    params: readAnswerForm(form),
    foresee: () => expectPieces(items),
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
  const action = emptyCart ? CART_UPDATE_ACTION : CART_ADD_ACTION;
  const body = { products, doctor, coupon, emptyCart };
  return changeCart({
    shows: FILLING,
    wish: wishFor(body),
    address: cartAddress('cart/multi-product-atc'),
    body,
    foresee: () => expectPieces(Object.entries(products).map(([sku, qty]) => ({ action, qty: Number(qty), sku }))),
    report({ cart, isError }) {
      if (!cart || isError) return;
      const kitLines = cart.byokProducts?.products ?? [];
      const products = kitLines.length > 0 ? kitLines : (cart.products ?? []);
      analytics.trigger(EVENT_MAP.MULTI_ADD_TO_CART, { products, source });
    },
  });
}

const fillingAnswer = record({ success: flag });

/** Puts the items of an earlier order into the cart once more. */
export const addOrderToCart = (orderId?: string): Promise<boolean> =>
  changeCart({
    shows: FILLING,
    address: API_URL.REORDER_WITH_ORDER_ID({ orderId }),
    isAccepted: (data) => fillingAnswer(data)?.success !== false,
    foresee: expectMorePieces,
  });

/** Has the back end put what a doctor has prescribed into the cart. */
export const addPrescribedProducts = (appointmentId: string, doctor: boolean): Promise<boolean> =>
  changeCart({
    shows: FILLING,
    wish: wishFor({ appointmentId }),
    address: API_URL.ADD_PRODUCTS_FROM_APPOINTMENT_ID,
    body: { appointment_id: appointmentId, doctor },
    isAccepted: (data) => fillingAnswer(data)?.success === true,
    foresee: expectMorePieces,
    failureText: 'We could not add the prescribed products to your cart.',
  });

interface IDiscountChange extends Pick<ICartChange, 'showRefusal'> {
  isApply: boolean;
  /** The coupon's code, or how many points of the wallet. */
  value: string;
  type?: typeof APPLY_DISCOUNT_COUPON | typeof APPLY_DISCOUNT_WALLET;
}

function couponRefusalIn({ appliedDiscount: { discountStatus, message } = {} }: Partial<CartRecord>) {
  const status = discountStatus?.coupon ?? message;
  return status?.type === 'warning' ? (status.label ?? '') : undefined;
}

/** Whether the cart has the coupon in force, or uses the wallet. */
function isDiscountOn({ type, value }: Pick<IDiscountChange, 'type' | 'value'>): boolean {
  const { cart } = store();
  const { coupon, wallet } = cart.appliedDiscount.discount ?? {};
  if (type === APPLY_DISCOUNT_WALLET) return wallet?.isApplied ?? false;
  const isKept = coupon?.isApplied === true && coupon.value?.toUpperCase() === value.toUpperCase();
  return isKept && couponRefusalIn(cart) === undefined;
}

export function applyDiscount({
  isApply,
  value,
  type = APPLY_DISCOUNT_COUPON,
  showRefusal,
}: IDiscountChange): Promise<boolean> {
  return changeCart({
    shows: { isDiscountBeingUpdated: true },
    wish: { about: type, value: [isApply, value] },
    address: cartAddress(isApply ? 'cart/apply-discount' : 'cart/remove-discount'),
    body: { type, value },
    foresee: () => () => isDiscountOn({ type, value }) === isApply,
    refusalIn: isApply && type === APPLY_DISCOUNT_COUPON ? couponRefusalIn : undefined,
    showRefusal,
  });
}

export const onCouponDiscount = (type: IDiscountChange['type'], isApply: boolean, value: string): Promise<boolean> =>
  applyDiscount({ type, isApply, value });
