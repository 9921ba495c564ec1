import type { IAnswer } from '@/core/http';
import { CHECKOUT_AREA } from '@/core/navigation/checkoutArea';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { watchCustomer } from '@/session/customer';
import { checkIsLoggedIn } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { openProductOfCard } from '@/utils/openProductOfCard';

import { onAddToCartV2 } from '../cart';
import { useGetPaymentOptionsOneClickStore } from '../one-click';
import { SUGGESTION_OCCASIONS } from './occasions';
import { type AtcSheetProducts, type AtcSuggestionProduct, holdsProducts } from './shape';
import { fetchConfiguredSheet, fetchSuggestions } from './suggestionRequests';
import { CLOSED, useATCBottomSheetStore } from './useATCBottomSheetStore';

const { getState: store, setState } = useATCBottomSheetStore;

/** Here it would cover the login, or what is added in it would change the sum behind a payment. */
const CLOSED_SCREENS: readonly string[] = [
  ...CHECKOUT_AREA.filter((name) => name !== SCREENS.CART),
  SCREENS.AUTH,
  SCREENS.NEW_ADD_ADDRESS,
  SCREENS.CHECKOUT_INTERSTITIAL,
  SCREENS.PAYMENT_LOADING_SCREEN,
  SCREENS.WALLET_PAYMENT_INTERSTITIAL,
  SCREENS.ORDER_PROCESSING,
];

/** For the wait until the sheet is there: tells afterwards whether it may open. */
function watchWay(): () => boolean {
  const oneClick = useGetPaymentOptionsOneClickStore.getState;
  const { addition } = oneClick();
  return () => {
    const screen = navigationRef.current?.getRootState()?.routes.at(-1)?.name ?? '';
    // Who has begun to buy in one click meanwhile may be paying, also when that sheet has closed.
    const isBuying = oneClick().showBuyNowBS || oneClick().addition !== addition;
    return !isBuying && !CLOSED_SCREENS.includes(screen);
  };
}

interface IOpening {
  image?: string;
  source?: string;
  baseProductUrlKey?: string;
}

function open(sheet: AtcSheetProducts, opening: IOpening, isProductOutOfStock = false): void {
  const { image = '', source = '', baseProductUrlKey = '' } = opening;
  setState({
    showAtcBottomSheet: true,
    bottomSheetProducts: sheet,
    atcProductImage: image,
    atcBottomSheetSource: source,
    baseProductUrlKey,
    isProductOutOfStock,
  });
}

export const handleAtcBottomSheetOpen = (): void => store().setShowAtcBottomSheet(true);
export const handleAtcBottomSheetClose = (): void => setState({ ...CLOSED, bottomSheetProducts: {} });

export const openBottomSheetWithoutFetching = ({ data = {}, ...opening }: IOpening & { data?: AtcSheetProducts }) =>
  open(data, opening);

/** Holds the product's sheet ready, without opening it. */
export async function getATCBottomSheet(urlKey?: string): Promise<IAnswer | undefined> {
  const found = await fetchConfiguredSheet('afterAdding', urlKey);
  if (found) store().setBottomSheetProducts(found.sheet);
  return found?.answer;
}

export async function openBottomSheetThroughFetching({ urlKey, ...opening }: IOpening & { urlKey?: string }) {
  const isSameCustomer = watchCustomer();
  const isWayFree = watchWay();
  const found = await fetchConfiguredSheet('afterAdding', urlKey);
  if (found && holdsProducts(found.sheet) && isSameCustomer() && isWayFree()) open(found.sheet, opening);
}

interface INotifyMe {
  /**
   * Runs in place of a sheet that has nothing to suggest, or can't open where the customer is: they have asked all the
   * same. A guest gets no sheet: nobody could tell them before they log in.
   */
  handleNotifyMe?: () => void;
}

export async function fetchAndOpenNotifyMeBottomSheet({
  urlKey,
  handleNotifyMe,
  ...opening
}: IOpening & INotifyMe & { urlKey?: string }): Promise<void> {
  if (!checkIsLoggedIn()) return handleNotifyMe?.();
  const isSameCustomer = watchCustomer();
  const isWayFree = watchWay();
  const found = await fetchConfiguredSheet('whileSoldOut', urlKey);
  if (!isSameCustomer()) return;
  if (found && holdsProducts(found.sheet) && isWayFree()) open(found.sheet, opening, true);
  else handleNotifyMe?.();
}

interface ISuggestionWish extends INotifyMe {
  source?: string;
  /** The campaign, for the back end. */
  int_cmp?: string;
  /** Shown when the back end can't be reached, or names no products. */
  data?: AtcSheetProducts;
  product?: { urlKey?: string; productImage?: string; name?: string; category?: string; outOfStock?: boolean };
  /** The outcome of the add that the sheet is going to confirm. */
  isAdded?: Promise<boolean>;
}

export async function openBottomSheetThroughFetchingWithSuggestionsApi({
  source = '',
  int_cmp: campaign = '',
  data,
  product: { urlKey = '', productImage, name = '', category = '', outOfStock = false } = {},
  handleNotifyMe,
  isAdded,
}: ISuggestionWish): Promise<void> {
  if (outOfStock && !checkIsLoggedIn()) return handleNotifyMe?.();
  const isSameCustomer = watchCustomer();
  const isWayFree = watchWay();
  const [sheet, isConfirmed = true] = await Promise.all([fetchSuggestions(urlKey, campaign, data), isAdded]);
  if (!isConfirmed || !isSameCustomer()) return;
  if (sheet && holdsProducts(sheet) && isWayFree()) {
    if (outOfStock) analytics.trigger(EVENT_MAP.NOTIFY_ME_DONE, { urlKey, name, category, source });
    open(sheet, { image: productImage, source, baseProductUrlKey: urlKey }, outOfStock);
  } else if (outOfStock) {
    handleNotifyMe?.();
  }
}

/** Resolves to whether the suggestion got into the cart. */
export function handleAddToCartBottomSheet(product: AtcSuggestionProduct, fallbackSource?: string): Promise<boolean> {
  const { atcBottomSheetSource: source, baseProductUrlKey } = store();
  return onAddToCartV2({
    product,
    shouldTriggerEvent: true,
    source: source || fallbackSource,
    // After "Buy Now" the whole cart is on show under the sheet.
    isMiniCart: source !== SUGGESTION_OCCASIONS.BUY_NOW.source,
    baseProductUrlKey,
  });
}

export function onProductCardClick(product: AtcSuggestionProduct, fallbackSource?: string): void {
  openProductOfCard(navigate, product, store().atcBottomSheetSource || fallbackSource);
  handleAtcBottomSheetClose();
}

export function onGoToCartClick(): void {
  navigate(SCREENS.CART);
  handleAtcBottomSheetClose();
}
