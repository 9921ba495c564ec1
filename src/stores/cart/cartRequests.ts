import { isEqual, isNil, isPlainObject, omitBy } from 'es-toolkit';

import { encoded } from '@/config/apiUrl';
import { fetchResource, type IAnswer, type ICallOptions, isRefusal, postResource, readFailure } from '@/core/http';
import { flag, record, text } from '@/core/shape';
import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { toast } from '@/core/toast';
import { useUserAttributesStore } from '@/session/attribution';
import { analytics } from '@/utils/analytics';

import { checkBnplEligibility, shouldDoEligibilityCheck } from '../payment-eligibility';
import { type CartRecord, readCart } from './cartRecord';
import { inTurn } from './inTurn';
import { useCartStore, watchCart } from './useCartStore';

const SORRY = 'Something went wrong please try again!';
/** In milliseconds. Whatever is asked of the cart next waits until then. */
const PATIENCE = 15_000;

const { getState: store } = useCartStore;

function cartAddress(path = 'cart/V2'): string {
  const { utmSource } = useUserAttributesStore.getState();
  return utmSource ? `${path}?utm_source=${encoded(utmSource)}` : path;
}

function takeIn(data: Readonly<Record<string, unknown>>): Partial<CartRecord> {
  const cart = readCart(data);
  store().setCart({ cart });
  if (cart.cartUi) store().setCartUi(cart.cartUi);
  // Without an id in the answer the stored one stays: a guest's basket hangs on it.
  if (cart.id) void ProtectedStorageAsync.setItem(STORAGE_KEYS.CART_ID, cart.id);
  // Whole also after an answer in short: the events on the way to an order tell what is in it.
  analytics.push({ cart: store().cart });
  return cart;
}

interface IOutcome extends IAnswer {
  /** What the answer told of the cart. The store holds it by now. */
  cart?: Partial<CartRecord>;
}

const changeAnswer = record({ isError: flag, message: text });

/** The cart that a change is answered with may itself tell of the refusal. */
async function sendChange(path: string, body: object, options: ICallOptions): Promise<IAnswer> {
  const answer = await postResource(path, body, options);
  const { isError, message = answer.message } = changeAnswer(answer.data) ?? {};
  return isError ? { ...answer, isError, message } : answer;
}

/** An error only where the back end has said no: else the change may have been made. */
function answerOf(error: unknown): Pick<IAnswer, 'isError' | 'message'> {
  const failure = readFailure(error);
  return { isError: isRefusal(failure), message: failure.answer?.message };
}

interface IParams {
  /** Asks for an answer in short. */
  minicart?: boolean;
  oneClickCheckout?: number;
}

/** Never rejects. Null when the cart was emptied, or the customer left, before the answer came. */
async function exchange(ask: () => Promise<IAnswer>, { minicart }: IParams = {}): Promise<IOutcome | null> {
  const isSameCart = watchCart();
  try {
    const answer = await ask();
    if (!isSameCart()) return null;
    if (!isPlainObject(answer.data)) return answer;
    // In short, null stands for what is left out; else for what the cart no longer has.
    const cart = takeIn(minicart ? omitBy(answer.data, isNil) : answer.data);
    return { ...answer, cart };
  } catch (error) {
    if (!isSameCart()) return null;
    // The interceptors have logged it.
    store().setCartError(error);
    return answerOf(error);
  }
}

const readCartAnew = (params?: IParams) =>
  exchange(() => fetchResource(cartAddress(), { params, timeout: PATIENCE }), params);

/** Called in its turn. Who has no cart to show tells of a failure in the place of it, or goes on without. */
export async function askForCart(params?: IParams, { isSeen = true } = {}): Promise<boolean> {
  const outcome = await readCartAnew(params);
  if (!outcome) return false;
  const isDone = Boolean(outcome.cart) && !outcome.isError;
  if (isDone) store().setInitialCartLoaded();
  else if (isSeen && store().cart.totalItems > 0) toast('warning', outcome.message || SORRY);
  return isDone;
}

/** In milliseconds. Too short for a customer to have done anything else that the cart tells of, such as a top-up. */
const JUST_NOW = 1000;

/** As `askForCart`, for the page to which an addition leads straight on: the answer to that may have told all of it. */
export async function catchUpWithCart(): Promise<boolean> {
  const { changedAt, isInitialCartLoaded, isOutdated, error } = store();
  const isKnown = isInitialCartLoaded && !isOutdated && !error && Date.now() - changedAt <= JUST_NOW;
  return isKnown || askForCart();
}

/** All that a change can change. Nothing while the store isn't up to date. */
function readContents(): unknown {
  const { cart, changedAt, isInitialCartLoaded, isOutdated } = store();
  const lines = [...cart.products, ...(cart.byokProducts?.products ?? [])];
  const quantities = lines.map(({ item, quantity }) => [item.sku, quantity]);
  const isKnown = (isInitialCartLoaded || changedAt > 0) && !isOutdated;
  return isKnown ? [quantities, cart.appliedDiscount.discount] : undefined;
}

/** The back end may have made a change that it didn't confirm. Who was told to try again would get it twice. */
async function hasBeenMade(before: unknown): Promise<boolean> {
  await readCartAnew();
  return before !== undefined && !isEqual(before, readContents());
}

export interface IChange {
  /** Shows in the store what is being changed. */
  mark: () => void;
  path?: string;
  body: object;
  params?: IParams;
  /** The customer also reads the message of a success. */
  isAnnounced?: boolean;
  report?: (outcome: IOutcome) => void;
  /** Why the cart that came means a refusal, where the answer itself may not say so. */
  refusalIn?: (cart: Partial<CartRecord>) => string | undefined;
  /** Called once the cart of a refusal is in. True when the caller has shown the reason, and no toast is needed. */
  showRefusal?: () => boolean;
}

export function changeCart(change: IChange): Promise<boolean> {
  const { mark, path, body, params, isAnnounced, report, refusalIn, showRefusal } = change;
  const isEligibilityCheckDue = shouldDoEligibilityCheck(store());
  return inTurn(mark, async () => {
    const isSameCart = watchCart();
    const before = readContents();
    const outcome = await exchange(() => sendChange(cartAddress(path), body, { params, timeout: PATIENCE }), params);
    if (!outcome) return false;
    const { cart, isError, message } = outcome;
    if (cart?.products) useCartStore.setState({ changedAt: Date.now() });
    report?.(outcome);
    const refusal = cart && refusalIn?.(cart);
    const isDone = cart ? !isError && refusal === undefined : (await hasBeenMade(before)) && !isError;
    if (!isSameCart()) return false;
    if (cart && isDone && isAnnounced) toast('success', message);
    if (!isDone && !(cart && showRefusal?.())) toast('warning', refusal || message || SORRY);
    if (cart && isEligibilityCheckDue) void checkBnplEligibility();
    return isDone;
  });
}

/** Called in its turn, for a change whose answer isn't the cart. */
export async function changeAndAskForCart(url: string): Promise<boolean> {
  const isSameCart = watchCart();
  const before = readContents();
  const outcome = await postResource(url, {}, { timeout: PATIENCE }).then(
    ({ isError = false, message }) => ({ isHeard: true, isError, message }),
    (error: unknown) => ({ isHeard: false, ...answerOf(error) }),
  );
  if (!isSameCart()) return false;
  const { isHeard, isError, message } = outcome;
  const isAccepted = isHeard && !isError;
  // A failure here would read as that of the change, which would then be made twice.
  if (isAccepted) await askForCart({}, { isSeen: false });
  const isDone = isAccepted || ((await hasBeenMade(before)) && !isError);
  if (!isSameCart()) return false;
  if (!isDone) toast('warning', message || SORRY);
  return isDone;
}
