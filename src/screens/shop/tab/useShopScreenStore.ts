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
  /** The latest question, until it is answered. */
  inFlight?: { key: string };
  /** Of the latest request. */
  error?: unknown;
  /** Tells a shop in view that it has been emptied and must ask again. */
  departures: number;
}

interface IShopScreenStore extends IShopScreenState {
  setData: (data: IShopPage, heldChoice: IShopChoice) => void;
  /** Takes over the last tab alone. */
  setTabsData: (data: IShopPage, heldChoice: IShopChoice) => void;
  setError: (error: unknown) => void;
}

/** The last page of the shop with tabs. It outlives the screen. */
export const useShopScreenStore = create<IShopScreenStore>((set) => ({
  departures: 0,
  askedAt: 0,
  setData: (data, heldChoice) =>
    // What hasn't changed stays the same object, and isn't drawn again.
    set((held) => ({ data: replaceEqualDeep(held.data, data), heldChoice, error: undefined })),
  setTabsData: (answer, heldChoice) =>
    set(({ data }) => ({
      data: data ? { ...data, tabs: [...data.tabs.slice(0, -1), ...answer.tabs.slice(-1)] } : answer,
      heldChoice,
    })),
  setError: (error) => set({ error }),
}));

const { getState, setState, getInitialState } = useShopScreenStore;

const forgetShop = () => setState({ ...getInitialState(), departures: getState().departures + 1 }, true);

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
  const question = { key: JSON.stringify([keyOfChoice(choice), id, isLoggedIn]) };
  if (store.inFlight?.key === question.key) return;
  const isLatest = () => getState().inFlight === question;
  const askedAt = nextMoment();

  // Here and not at start, which would load the shop for everybody. The same function counts once.
  whenCustomerLeaves(forgetShop);
  setState({ inFlight: question, error: undefined });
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
  if (isLatest()) setState({ inFlight: undefined });
}
