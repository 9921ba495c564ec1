import { isPlainObject } from 'es-toolkit';

import { fetchResource, type IAnswer, postResource } from '@/core/http';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { deleteKeyInPerfStorage, getKeyFromPerfStorage, setKeyInPerfStorage } from '@/core/storage/perfStorage';
import { toast } from '@/core/toast';
import { useUserAttributesStore } from '@/session/attribution';
import { watchCustomer, whenCustomerIsKnown, whenCustomerLeaves } from '@/session/customer';
import { analytics, EVENT_MAP, pushToDataLayer } from '@/utils/analytics';

import { useCartStore } from './useCartStore';

const CART = 'cart/V2';

/** Every change and every reading of the cart passes here, and resolves to whether it worked. */
async function exchange(ask: () => Promise<IAnswer>): Promise<boolean> {
  const isStillTheirs = watchCustomer();
  let isDone = false;
  try {
    const { data, isError } = await ask();
    if (!isStillTheirs()) return false;
    if (isPlainObject(data)) takeCart(data);
    isDone = isPlainObject(data) && !isError;
  } catch {
    // The interceptors have logged it.
    if (!isStillTheirs()) return false;
    toast('warning', 'Something went wrong please try again!');
  }
  useCartStore.setState({ isCartLoading: false, isCartUpdating: false, itemBeingUpdated: null, itemsBeingUpdated: [] });
  return isDone;
}

/** A short answer changes what it names. */
function takeCart(answer: Record<string, unknown>): void {
  const { cart } = useCartStore.getState();
  const id = typeof answer.id === 'string' && answer.id ? answer.id : cart.id;
  // The short form has the count in `cartCount`.
  const totalItems = Number(answer.cartCount || (answer.totalItems ?? answer.cartCount ?? cart.totalItems)) || 0;
  const products = Array.isArray(answer.products) ? answer.products : cart.products;
  useCartStore.setState({ cart: { ...cart, ...answer, id, totalItems, products }, isInitialCartLoaded: true });
  // Without an id in the answer the stored one stays: a guest's basket hangs on it.
  if (answer.id) void setKeyInPerfStorage(STORAGE_KEYS.CART_ID, id);
  analytics.push({ cart: answer });
}

const query = (more?: object) => ({
  params: { ...more, utm_source: useUserAttributesStore.getState().utmSource || undefined },
});

/** Only the count of the items and the data of the small cart. */
export function fetchMiniCart(): Promise<boolean> {
  useCartStore.setState({ isCartLoading: true });
  return exchange(() => fetchResource(CART, query({ minicart: true })));
}

/** The short form asks only when there is a cart. */
export async function fetchCart(isMini = false): Promise<boolean> {
  if (!isMini) {
    useCartStore.setState({ isCartLoading: true });
    return exchange(() => fetchResource(CART, query()));
  }
  if (await getKeyFromPerfStorage(STORAGE_KEYS.CART_ID)) return fetchMiniCart();
  useCartStore.setState({ isCartLoading: false, isInitialCartLoaded: true });
  return true;
}

interface ICartChange {
  /** "update" sets the quantity, and 0 removes the product. */
  action: 'add' | 'remove' | 'update';
  quantity: number;
  product: { sku: string };
}

/** Changes several products in one step. */
export async function onMultiUpdateCartV2({ items }: { items: readonly ICartChange[] }): Promise<boolean> {
  if (!items.length) return true;
  const skus = items.map(({ product }) => product.sku);
  useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: '', itemsBeingUpdated: skus });
  return changeCart(items);
}

interface IAddition {
  product: { sku: string };
  /** Reports the add, for callers that don't do so themselves. */
  shouldTriggerEvent?: boolean;
  source?: string;
  baseProductUrlKey?: string;
}

export async function onAddToCartV2({ product, shouldTriggerEvent, ...origin }: IAddition): Promise<boolean> {
  if (shouldTriggerEvent) analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, ...origin });
  useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: product.sku });
  return changeCart([{ action: 'add', quantity: 1, product }]);
}

function changeCart(items: readonly ICartChange[]): Promise<boolean> {
  const cartItems = items.map(({ action, quantity, product }) => ({ action, qty: quantity, sku: product.sku }));
  return exchange(() => postResource(CART, { cartItems }, { ...query(), showToast: true }));
}

function forgetCart(): Promise<void> {
  useCartStore.getState().resetCart();
  pushToDataLayer({ cart: undefined });
  return deleteKeyInPerfStorage(STORAGE_KEYS.CART_ID);
}

/** Called at start: the cart comes and goes with the customer. */
export function startCart(): void {
  whenCustomerIsKnown(() => fetchCart());
  whenCustomerLeaves(forgetCart);
}
