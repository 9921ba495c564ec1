import { useEffect, useRef } from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, postResource } from '@/core/http';
import { flag, list, record } from '@/core/shape';
import { toast } from '@/core/toast';
import { change } from '@/session/changes';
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
    const { data } = await fetchResource(API_URL.FETCH_SAVED_CARDS, { params: { customerId: gatewayId() } });
    const cards = cardsAnswer(data)?.cards;
    if (!cards) throw new Error(FETCH_CARD_FAILED);
    return cards;
  } catch (error) {
    logError(error, { context: 'fetchSavedCards' });
    return undefined;
  }
}

/** Resolves to whether it is deleted, and to the cards that are left as far as they could be had. */
async function askToDelete(cardtoken: string) {
  const found: { cards?: readonly SavedCard[] } = {};
  const isListed = () => found.cards?.some(({ card_token }) => card_token === cardtoken);
  const outcome = await change({
    what: 'cards',
    async request() {
      const answer = await postResource(API_URL.DELETE_SAVED_CARD, { cardtoken });
      return { ...answer, status: deletionAnswer(answer.data)?.deleted === true };
    },
    async refetch() {
      found.cards = await askForCards();
    },
    isMade: () => isListed() === false,
    failureText: () => DELETE_CARD_FAILED,
  });
  if (outcome === 'done') toast('success', DELETE_CARD_SUCCESSFUL);
  return { isDeleted: outcome === 'done', cards: found.cards };
}

const report = (event: ReportedEvent, cards: readonly SavedCard[], entryPoint: string) =>
  analytics.trigger(event, {
    'Saved Cards': cards.length > 0,
    'Number of Saved Cards': cards.length,
    'Payment Type': entryPoint,
  });

let underWay: Promise<void> = Promise.resolve();

/** One step at a time, so that an old list can't bring a deleted card back. Who comes meanwhile waits for that one. */
function alone(step: (isStillWanted: () => boolean) => Promise<void>): Promise<void> {
  if (store().savedCardsLoading) return underWay;
  store().setSavedCardsLoading(true);
  underWay = step(watchCards());
  return underWay;
}

/** Ends with a list in the store, whatever happens. */
const fetchSavedCards = (): Promise<void> =>
  alone(async (isStillWanted) => {
    const cards = gatewayId() ? await askForCards() : undefined;
    if (isStillWanted()) store().setCards(cards ?? [], cards !== undefined);
  });

/** For each visit of a payment page: asks unless the gateway's answer is held, so also after a failure. */
export async function ensureSavedCards(): Promise<void> {
  if (!store().isFromGateway) await fetchSavedCards();
}

const deletions = new Set<string>();

async function deleteSavedCard(cardToken: string, entryPoint: string): Promise<void> {
  if (deletions.has(cardToken)) return;
  deletions.add(cardToken);
  const isSameList = watchCards();
  while (store().savedCardsLoading) await underWay;
  if (isSameList()) await alone((isStillWanted) => deleteAndAskAnew(cardToken, entryPoint, isStillWanted));
  deletions.delete(cardToken);
}

async function deleteAndAskAnew(cardToken: string, entryPoint: string, isStillWanted: () => boolean): Promise<void> {
  const { isDeleted, cards: told } = await askToDelete(cardToken);
  if (!isStillWanted()) return;
  if (!isDeleted && !told) return store().setSavedCardsLoading(false);
  const cards = told ?? store().cards?.filter(({ card_token }) => card_token !== cardToken) ?? [];
  if (isDeleted) report(EVENT_MAP.DELETE_CARDS, cards, entryPoint);
  store().setCards(cards, told !== undefined);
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
