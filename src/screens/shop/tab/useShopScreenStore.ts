import { replaceEqualDeep } from '@tanstack/react-query';
import { create } from 'zustand';

import { nextMoment } from '@/core/answers';
import { logError } from '@/core/errors/logError';
import { whenCustomerLeaves } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { type IShopChoice, keyOfChoice } from './shopChoice';
import { fetchShopPage, type IShopPage } from './shopPage';

interface IShopScreenState {
  data?: IShopPage;
  /** What `data` was asked for, and when. */
  heldChoice?: IShopChoice;
  askedAt: number;
  /** The whole page is being asked for. */
  isLoading: boolean;
  /** Any of it is. */
  isProductsLoading: boolean;
  /** Of the latest request. */
  error?: unknown;
  /** Tells a shop in view that it has been emptied and must ask again. */
  departures: number;
}

interface IShopScreenStore extends IShopScreenState {
  setData: (data: IShopPage, heldChoice: IShopChoice) => void;
  /** Takes over the last tab alone. */
  setTabsData: (data: IShopPage, heldChoice: IShopChoice) => void;
  setLoading: () => void;
  setIsProductsLoading: (isProductsLoading: boolean) => void;
  setError: (error: unknown) => void;
}

/** The last page of the shop with tabs. It outlives the screen. */
export const useShopScreenStore = create<IShopScreenStore>((set) => ({
  departures: 0,
  askedAt: 0,
  isLoading: false,
  isProductsLoading: false,
  setData: (data, heldChoice) =>
    // What hasn't changed stays the same object, and isn't drawn again.
    set((held) => ({ data: replaceEqualDeep(held.data, data), heldChoice, isLoading: false, error: undefined })),
  setTabsData: (answer, heldChoice) =>
    set(({ data }) => ({
      data: data ? { ...data, tabs: [...data.tabs.slice(0, -1), ...answer.tabs.slice(-1)] } : answer,
      heldChoice,
      error: undefined,
    })),
  setLoading: () => set({ isLoading: true, error: undefined }),
  setIsProductsLoading: (isProductsLoading) => set({ isProductsLoading }),
  setError: (error) => set({ isLoading: false, error }),
}));

const { getState, setState, getInitialState } = useShopScreenStore;

/** The latest, until it is answered. */
let question: { key: string } | undefined;

function forgetShop(): void {
  question = undefined;
  setState({ ...getInitialState(), departures: getState().departures + 1 }, true);
}

/** Asks for the page of a choice. Only the answer to the latest question is held, however late the others come. */
export async function getData({
  category = '',
  subCategory = [],
  subCategoryTwo = [],
  fullPage = false,
}: Partial<IShopChoice> & { fullPage?: boolean }): Promise<void> {
  const store = getState();
  const choice = { category, subCategory, subCategoryTwo };
  const { id, isLoggedIn } = useRawUserStore.getState().user;
  const asked = { key: JSON.stringify([keyOfChoice(choice), id, isLoggedIn]) };
  if (question?.key === asked.key) return;
  question = asked;
  const isLatest = () => question === asked;
  const askedAt = nextMoment();

  // Here and not at start, which would load the shop for everybody. The same function counts once.
  whenCustomerLeaves(forgetShop);
  if (fullPage) store.setLoading();
  store.setIsProductsLoading(true);
  try {
    const page = await fetchShopPage(choice, fullPage);
    if (isLatest()) {
      (fullPage ? store.setData : store.setTabsData)(page, choice);
      setState({ askedAt });
    }
  } catch (error) {
    logError(error, { context: 'shop page' });
    if (isLatest()) store.setError(error);
  }
  if (!isLatest()) return;
  question = undefined;
  store.setIsProductsLoading(false);
}
