import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';

import { toast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { ensureSavedCards, getPaymentJsonData, usePaymentJsonStore, useSavedCards, useSavedCardsStore } from '.';

jest.mock('@/core/toast');

const [VISA, AMEX] = [{ card_token: 'visa' }, { card_token: 'amex' }];
const cards = () => useSavedCardsStore.getState().cards;

function forget(): void {
  usePaymentJsonStore.getState().resetPaymentJsonData();
  useSavedCardsStore.getState().resetSavedCards();
}

let answers: Record<string, object>;
const asked: string[] = [];

beforeEach(() => {
  jest.clearAllMocks();
  asked.length = 0;
  answers = { 'list-cards': { cards: [VISA, AMEX] }, 'payment-page': { sections: [] } };
  forget();
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true, juspayCustomerId: 'cst_1' } });
  connectCore({
    fetch: async (input, init) => {
      const name = new URL(new Request(input, init).url).pathname.split('/').at(-1)!;
      asked.push(name);
      return Response.json({ data: answers[name] });
    },
  });
});

test('while the cart loads, the fetch waits and stores no empty list', async () => {
  const { result, rerender } = await renderHook(useSavedCards, { initialProps: { isCartLoading: true } });
  await act(() => result.current[1].fetchSavedCards());
  expect([cards(), asked]).toEqual([null, []]);
  await rerender({ isCartLoading: false });
  await waitFor(() => expect(result.current[0]).toMatchObject({ cards: [VISA, AMEX], savedCardsFetched: true }));
});

test('somebody whom the gateway doesn’t know has no cards, until it does', async () => {
  useRawUserStore.getState().updateUserStore({ user: { juspayCustomerId: '' } });
  await ensureSavedCards();
  expect([cards(), asked]).toEqual([[], []]);
  useRawUserStore.getState().updateUserStore({ user: { juspayCustomerId: 'cst_1' } });
  await ensureSavedCards();
  expect(cards()).toHaveLength(2);
});

test.each([
  ['works', true, { cards: [AMEX] }, [AMEX], ['success', 'Card Deleted']],
  ['works, but no new list comes', true, {}, [AMEX], ['success', 'Card Deleted']],
  ['is refused', false, { cards: [VISA, AMEX] }, [VISA, AMEX], ['warning', 'Failed To Delete Card']],
])('a deletion, pressed twice, that %s', async (_, deleted, listAfterwards, left, told) => {
  await ensureSavedCards();
  answers = { 'delete-card': { deleted }, 'list-cards': listAfterwards };
  const { result } = await renderHook(() => useSavedCards({ entryPoint: 'My Profile' }));
  const { deleteSavedCard } = result.current[1];
  await act(() => Promise.all([deleteSavedCard('visa'), deleteSavedCard('visa')]));

  expect(result.current[0]).toMatchObject({ cards: left, savedCardsLoading: false });
  expect(jest.mocked(toast).mock.calls).toEqual([told]);
  const event = { 'Saved Cards': left.length > 0, 'Number of Saved Cards': left.length, 'Payment Type': 'My Profile' };
  expect(await takeEvents()).toEqual(deleted ? [[EVENT_MAP.DELETE_CARDS, event]] : []);
});

test('an empty list is reported only by force, and none before the first fetch', async () => {
  const { viewedSavedCards, savedCards } = (await renderHook(() => useSavedCards())).result.current[1];
  savedCards(true);
  answers = { 'list-cards': { cards: [] } };
  await act(ensureSavedCards);
  viewedSavedCards();
  savedCards();
  savedCards(true);
  expect(await takeEvents()).toEqual([[EVENT_MAP.SAVED_CARDS, expect.objectContaining({ 'Saved Cards': false })]]);
});

test('callers share a request, and an answer from before the forgetting is dropped', async () => {
  const fetchBoth = () => Promise.all([getPaymentJsonData(), ensureSavedCards()]);
  const late = fetchBoth();
  forget();
  expect(await late).toEqual([false, undefined]);
  expect(cards()).toBeNull();

  asked.length = 0;
  await Promise.all([fetchBoth(), fetchBoth()]);
  await fetchBoth();
  expect(asked.toSorted()).toEqual(['list-cards', 'payment-page']);
});
