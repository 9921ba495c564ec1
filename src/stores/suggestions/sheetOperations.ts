import type { IAnswer } from '@/core/http';
import { navigate, navigationRef, watchPage } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { watchCustomer } from '@/session/customer';
import { checkIsLoggedIn } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { openProductOfCard } from '@/utils/openProductOfCard';

import { onAddToCartV2 } from '../cart';
import { SUGGESTION_OCCASIONS } from './occasions';
import { type AtcSheetProducts, type AtcSuggestionProduct, holdsProducts } from './shape';
import { fetchConfiguredSheet, fetchSuggestions } from './suggestionRequests';
import { CLOSED, useATCBottomSheetStore } from './useATCBottomSheetStore';

const { getState: store, setState } = useATCBottomSheetStore;

const isOnCart = () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === SCREENS.CART;

/** Tells after a wait whether the customer is still where the sheet belongs. */
const watchPlace = (source?: string): (() => boolean) =>
  source === SUGGESTION_OCCASIONS.BUY_NOW.source ? isOnCart : watchPage();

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
  const isStillThere = watchPlace(opening.source);
  const found = await fetchConfiguredSheet('afterAdding', urlKey);
  if (found && holdsProducts(found.sheet) && isSameCustomer() && isStillThere()) open(found.sheet, opening);
}

interface INotifyMe {
  /**
   * Runs in place of a sheet that has nothing to suggest, or whose page the customer has left: they have asked all the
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
  const isStillThere = watchPlace();
  const found = await fetchConfiguredSheet('whileSoldOut', urlKey);
  if (!isSameCustomer()) return;
  if (found && holdsProducts(found.sheet) && isStillThere()) open(found.sheet, opening, true);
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
  const isStillThere = watchPlace(source);
  const [sheet, isConfirmed = true] = await Promise.all([fetchSuggestions(urlKey, campaign, data), isAdded]);
  if (!isConfirmed || !isSameCustomer()) return;
  if (sheet && holdsProducts(sheet) && isStillThere()) {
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
