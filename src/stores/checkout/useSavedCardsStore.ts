import { create } from 'zustand';

import { filledText, needed, openRecord, type Shaped, text } from '@/core/shape';

/** A card that the payment gateway keeps for the customer. */
export const savedCard = openRecord({
  card_token: needed(filledText),
  card_brand: text,
  /** Masked. */
  card_number: text,
  name_on_card: text,
  nickname: text,
  card_balance: filledText,
});
export type SavedCard = Shaped<typeof savedCard>;

interface ISavedCards {
  /** Null until they have been asked for. */
  cards: readonly SavedCard[] | null;
  /** A fetch is under way. */
  savedCardsLoading: boolean;
  /** There is a list to go on with, if only an empty one in the place of one that couldn't be had. */
  savedCardsFetched: boolean;
  /** The list is the gateway's own answer. */
  isFromGateway: boolean;
}

interface ISavedCardsStore extends ISavedCards {
  setCards: (cards: readonly SavedCard[], isFromGateway?: boolean) => void;
  setSavedCardsLoading: (savedCardsLoading: boolean) => void;
  /** Also voids what is under way. */
  resetSavedCards: () => void;
}

const UNKNOWN: ISavedCards = { cards: null, savedCardsLoading: false, savedCardsFetched: false, isFromGateway: false };

let resets = 0;

/** For whoever waits: tells afterwards whether the cards haven't been forgotten since. */
export function watchCards(): () => boolean {
  const before = resets;
  return () => resets === before;
}

export const useSavedCardsStore = create<ISavedCardsStore>((set) => ({
  ...UNKNOWN,
  setCards: (cards, isFromGateway = true) =>
    set({ cards, isFromGateway, savedCardsLoading: false, savedCardsFetched: true }),
  setSavedCardsLoading: (savedCardsLoading) => set({ savedCardsLoading }),
  resetSavedCards() {
    resets += 1;
    set(UNKNOWN);
  },
}));
