import { isNil, isPlainObject, omit, omitBy, pick } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';
import { fetchResource, type IAnswer } from '@/core/http';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { toast } from '@/core/toast';
import { useUserAttributesStore } from '@/session/attribution';
import { LOOK_UP } from '@/session/changes';
import { useRawUserStore } from '@/session/user';
import { analytics } from '@/utils/analytics';
import { decoded } from '@/utils/decoded';

import { type CartRecord, readCart } from './cartRecord';
import { isCartKnown, isToldInShort, useCartStore, watchCart } from './useCartStore';

export const SORRY = 'Something went wrong please try again!';

const { getState: store } = useCartStore;

export function cartAddress(path = 'cart/V2'): string {
  const { utmSource } = useUserAttributesStore.getState();
  // One that a link has brought is still encoded.
  return utmSource ? `${path}?utm_source=${encoded(decoded(utmSource))}` : path;
}

export interface IParams {
  /** Asks for an answer in short. */
  minicart?: boolean;
  oneClickCheckout?: number;
}

/** Asked as a request leaves, since its answer may come after a login. Until the launch is answered nobody is a guest. */
export function isGuestAsking(): boolean {
  const { isCustomerKnown, user } = useRawUserStore.getState();
  return isCustomerKnown && !user.isLoggedIn;
}

/** What an answer tells of the cart. The store holds it by then. */
export function takeInCart(
  { data }: IAnswer,
  isGuests: boolean,
  { minicart }: IParams = {},
): Partial<CartRecord> | undefined {
  if (!isPlainObject(data)) return undefined;
  // In short, null stands for what is left out; else for what the cart no longer has.
  const cart = readCart(minicart ? omitBy(data, isNil) : data);
  store().setCart({ cart, isGuests });
  if (cart.cartUi) store().setCartUi(cart.cartUi);
  // Without an id in the answer the stored one stays: a guest's basket hangs on it.
  if (cart.id) void ProtectedStorageAsync.setItem(STORAGE_KEYS.CART_ID, cart.id);
  // Marked as an error, it would be taken for a failed request, of which events learn next to nothing.
  analytics.push({ cart: minicart ? pick(cart, ['totalItems', 'widgetData']) : omit(data, ['isError']) });
  return cart;
}

export interface IAskingOptions {
  /** Nobody reads of a failure. For what the app looks up by itself: the warning would come again and again. */
  isQuiet?: boolean;
  /** Lines and prices are right, and only events miss something. A failure mustn't keep anybody from paying. */
  isKnown?: boolean;
}

/** Called in its turn. */
export async function askForCart(params?: IParams, { isQuiet, isKnown }: IAskingOptions = {}): Promise<boolean> {
  const isSameCart = watchCart();
  const isGuests = isGuestAsking();
  try {
    const answer = await fetchResource(cartAddress(), { ...LOOK_UP, params });
    if (!isSameCart()) return false;
    if (!takeInCart(answer, isGuests, params) || answer.isError) throw new Error('The answer holds no cart.');
    store().setInitialCartLoaded();
    return true;
  } catch (error) {
    if (!isSameCart()) return false;
    // The interceptors have logged it. Where only the count was asked for, a page that shows the cart asks at once.
    if (!isKnown) store().setCartError(params?.minicart ? null : error);
    if (!isQuiet) toast('warning', SORRY);
    return false;
  }
}

/** In milliseconds. Too short for a customer to have done anything else that the cart tells of, such as a top-up. */
const JUST_NOW = 1000;

/** As `askForCart`, for the page to which an addition leads straight on: the answer to that may have told all of it. */
export async function catchUpWithCart(): Promise<boolean> {
  const { changedAt, isInitialCartLoaded } = store();
  const isKnown = isInitialCartLoaded && isCartKnown(store()) && !isToldInShort(store());
  return (isKnown && Date.now() - changedAt <= JUST_NOW) || askForCart();
}
