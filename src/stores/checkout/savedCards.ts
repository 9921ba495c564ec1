import { useEffect, useRef } from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, postResource } from '@/core/http';
import { flag, list, record } from '@/core/shape';
import { change, inTurn, isChanging, LOOK_UP } from '@/session/changes';
import { useRawUserStore } from '@/session/user';
import { analytics, EVENT_MAP, type ReportedEvent } from '@/utils/analytics';

import { type SavedCard, savedCard, useSavedCardsStore, watchCards } from './useSavedCardsStore';

const FETCH_CARD_FAILED = 'Failed to fetch saved cards';
const DELETE_CARD_FAILED = 'Failed To Delete Card';
const DELETE_CARD_SUCCESSFUL = 'Card Deleted';

const cardsAnswer = record({ cards: list(savedCard) });
const deletionAnswer = record({ deleted: flag });

const { getState: store } = useSavedCardsStore;
const gatewayId = () => useRawUserStore.getState().user.juspayCustomerId;

/** Nothing when the list can't be had. */
async function askForCards(): Promise<readonly SavedCard[] | undefined> {
  try {
    const params = { customerId: gatewayId() };
    const { data } = await fetchResource(API_URL.FETCH_SAVED_CARDS, { ...LOOK_UP, params });
    const cards = cardsAnswer(data)?.cards;
    if (!cards) throw new Error(FETCH_CARD_FAILED);
    return cards;
  } catch (error) {
    logError(error, { context: 'fetchSavedCards' });
    return undefined;
  }
}

async function fetchCards(): Promise<void> {
  const isStillWanted = watchCards();
  // In turn, or an old list could bring a deleted card back.
  const cards = gatewayId() ? await inTurn('cards', askForCards) : undefined;
  if (isStillWanted()) store().setCards(cards ?? [], cards !== undefined);
}

let underWay: Promise<void> = Promise.resolve();

/** Ends with a list in the store, whatever happens. Who comes while one is fetched waits for that one. */
function fetchSavedCards(): Promise<void> {
  if (store().savedCardsLoading) return underWay;
  store().setSavedCardsLoading(true);
  underWay = fetchCards();
  return underWay;
}

/** For each visit of a payment page: asks unless the gateway's answer is held, so also after a failure. */
export async function ensureSavedCards(): Promise<void> {
  if (!store().isFromGateway) await fetchSavedCards();
}

const report = (event: ReportedEvent, cards: readonly SavedCard[], entryPoint: string) =>
  analytics.trigger(event, {
    'Saved Cards': cards.length > 0,
    'Number of Saved Cards': cards.length,
    'Payment Type': entryPoint,
  });

const deletionOf = (cardToken: string) => `deletion of ${cardToken}`;

const withoutCard = (cardToken: string) => store().cards?.filter(({ card_token }) => card_token !== cardToken) ?? [];

async function deleteSavedCard(cardToken: string, entryPoint: string): Promise<void> {
  // The same press twice.
  if (isChanging('cards', deletionOf(cardToken))) return;
  const isSameList = watchCards();
  const outcome = await change({
    what: 'cards',
    wish: { about: deletionOf(cardToken) },
    async request() {
      const { data } = await postResource(API_URL.DELETE_SAVED_CARD, { cardtoken: cardToken });
      return { status: deletionAnswer(data)?.deleted === true };
    },
    async refetch() {
      const cards = await askForCards();
      if (cards && isSameList()) store().setCards(cards);
      return cards !== undefined;
    },
    isMade: () => store().cards?.length === withoutCard(cardToken).length,
    failureText: () => DELETE_CARD_FAILED,
    doneText: DELETE_CARD_SUCCESSFUL,
    isAnnounced: true,
  });
  if (outcome !== 'done' || !isSameList()) return;
  const left = withoutCard(cardToken);
  store().setCards(left);
  report(EVENT_MAP.DELETE_CARDS, left, entryPoint);
}

function reportList(event: ReportedEvent, entryPoint: string, evenIfEmpty = false): void {
  const { cards, savedCardsLoading, savedCardsFetched } = store();
  if (savedCardsFetched && !savedCardsLoading && (evenIfEmpty || cards?.length)) report(event, cards ?? [], entryPoint);
}

/** `entryPoint` tells the events where the customer meets the cards. */
export function useSavedCards({ entryPoint = '', isCartLoading = false } = {}) {
  const { cards, savedCardsLoading, savedCardsFetched } = useSavedCardsStore();
  const isKnownToGateway = useRawUserStore(({ user }) => user.juspayCustomerId !== '');

  const isFetchWaiting = useRef(false);
  useEffect(() => {
    if (isCartLoading || !isFetchWaiting.current) return;
    isFetchWaiting.current = false;
    void fetchSavedCards();
  }, [isCartLoading]);

  const shouldFetchSavedCards = isKnownToGateway && !isCartLoading;
  const actions = {
    async fetchSavedCards(): Promise<void> {
      if (isCartLoading) isFetchWaiting.current = true;
      else await fetchSavedCards();
    },
    deleteSavedCard: (cardToken: string) => deleteSavedCard(cardToken, entryPoint),
    viewedSavedCards: () => reportList(EVENT_MAP.VIEWED_CARDS, entryPoint),
    savedCards: (force = false) => reportList(EVENT_MAP.SAVED_CARDS, entryPoint, force),
  };
  return [{ cards, shouldFetchSavedCards, savedCardsLoading, savedCardsFetched }, actions] as const;
}
