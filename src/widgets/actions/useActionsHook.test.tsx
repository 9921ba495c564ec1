/*
 * Tests the hook behind a card's button in two ways. With `openCard` the test plays the page: it
 * reads what `onTaskCompleted` was given last and reports the outcome by hand. With `CardPage`
 * cards are drawn on a page whose calls are held open, so that presses, calls and the busy state
 * can be followed together. The cart is a global store, so a test that changes it sets it back
 * before it ends.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { CardPage, holdCalls } from '@testing/cardPage';
import { Pressable } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { InfoCardWithButton } from '@/lumo/src/components/common/InfoCardWithButton';
import { useCartStore } from '@/stores/cart';

import { areArraysHavingCommonItems, useActionsHook, useEventSwitchActionsHook } from '.';
import ProgressTrackerCard from '../common/ProgressTrackerCard';

jest.mock('@/session/api');

const NOW = 1_800_000_000_000;
// Faked for all tests here, so that end times such as NOW + 5000 can be compared exactly.
jest.useFakeTimers({ now: NOW });
// A reset also drops implementations, so the one that a test gives `onTaskCompleted` doesn't reach
// the next test.
beforeEach(() => jest.resetAllMocks());

type State = Parameters<typeof useActionsHook>[0]['state'];

const onTaskCompleted = jest.fn();
const handleOnSuccess = jest.fn();
const handleOnSetTimerAgain = jest.fn();
const others = {
  setModalData: jest.fn(),
  setIsDisplayed: jest.fn(),
  refreshPages: jest.fn(),
  handleOnSetTimerData: jest.fn(),
  handleOnFinishCountDown: jest.fn(),
};

/**
 * Shows `isLoading` as `aria-busy`, which is what `toBeBusy` reads in the tests that draw it.
 */
function Card(props: Parameters<typeof useActionsHook>[0]) {
  const { state, actions } = useActionsHook(props);
  return <Pressable role="button" aria-busy={state.isLoading} onPress={actions.handleOnClick} />;
}

async function openCard(initialState: State) {
  const actions = { onTaskCompleted, handleOnSuccess, handleOnSetTimerAgain, ...others };
  function useCard(state: State) {
    const [{ context }] = useEventSwitchActionsHook();
    // The given state is spread last, so a test can override the cart's context. Even an explicit
    // undefined does so, which is how a card that isn't told of the cart is made.
    return useActionsHook({ state: { ...context, ...state }, actions });
  }
  const { result, rerender } = await renderHook(useCard, { initialProps: initialState });
  return {
    // Read from `result.current` at each call, since a new render replaces the state.
    shown: () => result.current.state,
    press: () => act(() => result.current.actions.handleOnClick()),
    /** Faster than the card is drawn again. */
    pressThrice: () => act(() => [1, 2, 3].forEach(() => result.current.actions.handleOnClick())),
    finishCountDown: () => act(() => result.current.actions.onFinishCountDown()),
    /** The page tells something else. */
    change: (state: State) => rerender({ ...initialState, ...state }),
  };
}

const started = () => onTaskCompleted.mock.calls.map(([{ onClickEventData }]) => onClickEventData.action);
/** The page reports what came of the last action. */
const report = (outcome?: object) => act(() => onTaskCompleted.mock.lastCall![0].callBack(outcome));

/**
 * `ask` calls the back end and `open` navigates. The data of `answered` reaches `handleOnSuccess`
 * with the action's name added: { points: 5, action: 'ENDPOINT' }.
 */
const ask = { action: 'ENDPOINT', actionData: { endpointUrl: 'growth/log', endpointBody: { day: 1 } } };
const open = { action: 'APP_NAV', actionData: { path: 'Shop' } };
const answered = { action: 'ENDPOINT', status: true, data: { points: 5 } };

// The columns after the title are the card's state, the outcome that the page reports, the actions
// started in order, and how often success is told. In the last row the empty first action is
// passed over, so the press starts the second one and its answer leads to nothing more.
test.each<[string, State, object | undefined, string[], number]>([
  ['a call leads on to the second', { firstAction: ask, secondAction: open }, answered, ['ENDPOINT', 'APP_NAV'], 1],
  ['nothing else does', { firstAction: open, secondAction: ask }, undefined, ['APP_NAV'], 0],
  ['nor a full cart', { firstAction: open, secondAction: ask }, { action: 'ADD_TO_CART' }, ['APP_NAV'], 0],
  ['an empty one is none', { firstAction: {}, secondAction: ask }, answered, ['ENDPOINT'], 1],
])('of two actions, %s', async (_, state, outcome, actions, successes) => {
  const card = await openCard(state);
  await card.press();
  await report(outcome);
  expect(started()).toEqual(actions);
  // With no successes the expected list is empty, so a single stray call fails the test.
  expect(handleOnSuccess.mock.calls).toEqual(Array(successes).fill([{ points: 5, action: 'ENDPOINT' }]));
});

// Of the second actions only navigation is dropped; the cart and the back end are still asked,
// since neither opens a page by itself.
test.each([
  [open, false],
  [{ action: 'ADD_TO_CART', actionData: { product: { sku: 'oil' } } }, true],
  [ask, true],
])('a customer who has gone on to another page meets none that opens over it: %j', async (secondAction, isRun) => {
  let key = 'Home';
  // The key is read when asked for, so changing it between press and answer is enough to move the
  // customer to another route.
  navigationRef.current = { getCurrentRoute: () => ({ key }) } as never;
  const card = await openCard({ firstAction: ask, secondAction });
  await card.press();
  key = 'Shop';
  await report(answered);
  expect(started()).toEqual(['ENDPOINT', ...(isRun ? [secondAction.action] : [])]);
  // The reference is shared and a mock reset doesn't undo an assignment, so it is put back by
  // hand.
  navigationRef.current = null;
});

test('a card without an action does nothing', async () => {
  // Null and an empty record both count as no action.
  const card = await openCard({ firstAction: null, secondAction: {} });
  await card.press();
  expect(onTaskCompleted).not.toHaveBeenCalled();
});

test('only the pressed card waits for a call, ignores further presses, and is ready again after a failure', async () => {
  const calls = holdCalls();
  // Another endpoint makes the neighbour's call one of its own, apart from the chain's.
  const askOther = { ...ask, actionData: { endpointUrl: 'growth/other' } };
  const chain = { firstAction: ask, secondAction: { ...ask, actionData: { endpointUrl: 'growth/next' } } };
  await render(
    <CardPage
      draw={({ onCtaClick }) =>
        [chain, { firstAction: askOther }].map((state, index) => (
          <Card key={index} state={{ ...state, index }} actions={{ onTaskCompleted: onCtaClick }} />
        ))
      }
    />,
  );
  const [card, neighbour] = screen.getAllByRole('button');
  const press = async (button = card!) => fireEvent.press(button);
  // The calls are held open, so the second and third press meet a card that is still waiting.
  for (const tap of [press, press, press]) await tap();
  expect(calls.count()).toBe(1);
  expect(card).toBeBusy();
  expect(neighbour).not.toBeBusy();

  // The success starts the chain's second call at once. That makes two calls, and the press that
  // follows adds none.
  await calls.answer({ status: true });
  await press();
  expect(calls.count()).toBe(2);
  expect(card).toBeBusy();

  // The second call fails while the neighbour's is under way.
  await press(neighbour);
  await calls.answer({ status: false });
  expect(card).not.toBeBusy();
  expect(neighbour).toBeBusy();
  await press();
  // The chain's two calls, the neighbour's and the one from the press after the failure make four.
  expect(calls.count()).toBe(4);
  // Two are still open by now, the neighbour's and the last; both are ended so that none outlives
  // the test.
  for (const answer of [undefined, undefined]) await calls.answer(answer);
});

const product = (sku: string) => ({ product: { sku } });
/**
 * Without arguments the list is empty and `isCartUpdating` becomes false, which ends the update.
 */
const takeIn = (...skus: string[]) =>
  act(() => useCartStore.setState({ isCartUpdating: skus.length > 0, itemsBeingUpdated: skus }));

// The card loads only if a SKU of its action is among those being taken in. In the last row
// `items` is a string instead of a list, so the card names no product and "oil" isn't matched.
test.each([
  ['its product', { action: 'ADD_TO_CART', actionData: product('oil') }, true],
  [
    'one of its products',
    { action: 'ADD_TO_CART_MULTIPLE', actionData: { items: [product('kit'), product('oil')] } },
    true,
  ],
  ['another product', { action: 'ADD_TO_CART', actionData: product('kit') }, false],
  ['nothing it names', { action: 'ADD_TO_CART_MULTIPLE', actionData: { items: 'oil' } }, false],
])('while the cart takes in %s', async (_, firstAction, isLoading) => {
  const card = await openCard({ firstAction });
  await card.press();
  await takeIn('oil', 'balm');
  expect(card.shown().isLoading).toBe(isLoading);
  await takeIn();
  // The same products are on their way again, but not through this card: its press was used up
  // when the cart came to rest.
  await takeIn('oil', 'balm');
  expect(card.shown().isLoading).toBe(false);

  // A press does nothing then, but for showing what is on its way.
  await card.press();
  expect(card.shown().isLoading).toBe(isLoading);
  await takeIn();
  expect(card.shown().isLoading).toBe(false);
  // Two presses, one action: the second fell while the cart was changing and never reached the
  // page.
  expect(started()).toEqual([firstAction.action]);
});

test.each<[string, State, string[]]>([
  ['any press does nothing', { firstAction: open }, []],
  ['a card that isn’t told of it opens its page', { firstAction: open, isCartUpdating: undefined }, ['APP_NAV']],
])('while the cart changes, %s', async (_, state, actions) => {
  const card = await openCard(state);
  await takeIn('oil');
  await card.press();
  // Puts the shared store to rest before the check, so that a failure here doesn't spill into the
  // next test.
  await takeIn();
  expect(started()).toEqual(actions);
});

test('what follows the answer to a call is no press, and runs though the cart changes', async () => {
  const card = await openCard({ firstAction: ask, secondAction: open });
  await card.press();
  // A press would be ignored from here on, yet the second action still has to follow the answer.
  await takeIn('oil');
  await report(answered);
  expect(started()).toEqual(['ENDPOINT', 'APP_NAV']);
  await takeIn();
});

test('a card whose call was pressed loads while its page waits for one', async () => {
  const card = await openCard({ firstAction: ask });
  // The page's flag doesn't say whose call it is, so by itself it leaves this card idle. Loading
  // takes both the flag and a press on this card, and ends when the flag falls.
  await card.change({ isEndPointCalled: true });
  expect(card.shown().isLoading).toBe(false);
  await card.press();
  expect(card.shown().isLoading).toBe(true);
  await card.change({ isEndPointCalled: false });
  expect(card.shown().isLoading).toBe(false);
});

test('a card waits for its product, however often it is pressed', async () => {
  // The cart is already changing when the first press returns. The other two use the handler of
  // the same render, so a guard that relied on drawn state would let all three through.
  onTaskCompleted.mockImplementation(() => useCartStore.setState({ isCartUpdating: true, itemsBeingUpdated: ['oil'] }));
  const card = await openCard({ firstAction: { action: 'ADD_TO_CART', actionData: product('oil') } });
  await card.pressThrice();
  expect([started().length, card.shown().isLoading]).toEqual([1, true]);
  // Restores the whole store, not just the two fields that the page changed.
  await act(() => useCartStore.setState(useCartStore.getInitialState()));
  expect(card.shown().isLoading).toBe(false);
});

test('an option chosen in the modal goes with the second action', async () => {
  // The modal gets its setters inside the action's data, beside the options that the card sent.
  const openModal = { action: 'OPEN_MODAL', actionData: { options: [] } };
  const analyticsData = { eventName: 'Logged', eventData: { day: 1 } };
  const card = await openCard({ firstAction: openModal, secondAction: { ...ask, analyticsData } });
  await card.press();
  const { setModalData, setIsDisplayed } = others;
  const { actionData } = onTaskCompleted.mock.lastCall![0].onClickEventData;
  expect(actionData).toMatchObject({ options: [], setModalData, setIsDisplayed });

  // Choosing is what starts the second action. The id goes into the call's body as
  // `selectedOption`, while id and label join the event's data; `day`, present in both, has to
  // survive.
  await act(() => actionData.onModalDataSelected({ id: 'often', label: 'Often' }));
  expect(onTaskCompleted.mock.lastCall![0].onClickEventData).toEqual({
    action: 'ENDPOINT',
    actionData: { endpointUrl: 'growth/log', endpointBody: { day: 1, selectedOption: 'often' } },
    analyticsData: { eventName: 'Logged', eventData: { day: 1, id: 'often', label: 'Often' } },
  });
  // The second action's answer counts as the card's success, though the first one only opened a
  // modal.
  await report(answered);
  expect(handleOnSuccess).toHaveBeenCalledTimes(1);
});

test('what an upload card opens can refresh the pages', async () => {
  const card = await openCard({ type: 'UPLOAD', firstAction: open });
  await card.press();
  // The type is passed on unchanged, and the refresh travels in the action's data as
  // `onSuccessCallback`, so that what is opened can call it.
  const { onClickEventData, type } = onTaskCompleted.mock.lastCall![0];
  expect([type, onClickEventData.actionData]).toEqual([
    'UPLOAD',
    { path: 'Shop', onSuccessCallback: others.refreshPages },
  ]);
});

const none = { timer: 0, showTimer: false };
/**
 * A timer is kept as the moment it ends, not as the time left.
 */
const until = (timer: number) => ({ timer, showTimer: true });
// The card starts with 5000 ms of its own. An answer's timer, as a number or as digits in a
// string, replaces that: 60000 ends at NOW + 60000. Zero with `isComplete` removes it. An empty
// record or a plain word leaves the card's own end, NOW + 5000, and counts as an ordinary success.
test.each([
  [{ timer: 60_000 }, until(NOW + 60_000), handleOnSetTimerAgain],
  [{ timer: '60000' }, until(NOW + 60_000), handleOnSetTimerAgain],
  [{ timer: 0, isComplete: true }, none, handleOnSuccess],
  [{}, until(NOW + 5000), handleOnSuccess],
  ['soon', until(NOW + 5000), handleOnSuccess],
])('an answer with the timer %j', async (timerData, shown, told) => {
  const card = await openCard({ timer: 5000, firstAction: ask });
  await card.press();
  await report({ ...answered, data: { timerData } });
  expect(card.shown().timerData).toEqual(shown);
  // Keeps only the callbacks that were called, so telling both would fail as surely as telling
  // none.
  expect([handleOnSuccess, handleOnSetTimerAgain].filter(({ mock }) => mock.calls.length)).toEqual([told]);
});

test('a card counts down from when it shows', async () => {
  const card = await openCard({ timer: 0 });
  expect(card.shown().timerData).toEqual(none);
  // A timer that arrives later starts then. The earlier 0 started nothing, so
  // `handleOnSetTimerData` is called once in all.
  await card.change({ timer: 5000 });
  expect(card.shown().timerData).toEqual(until(NOW + 5000));
  expect(others.handleOnSetTimerData).toHaveBeenCalledTimes(1);
  // Ended by hand: the clock hasn't moved, so it is this call that clears the timer.
  await card.finishCountDown();
  expect(card.shown().timerData).toEqual(none);
  expect(others.handleOnFinishCountDown).toHaveBeenCalledTimes(1);
});

// An absent list counts as empty. The empty string is an item like others, so ['a', ''] and ['b',
// ''] have one in common.
test.each([
  [[], ['a'], false],
  [undefined, ['a'], false],
  [['a', ''], ['b', ''], true],
  [['a'], ['b'], false],
])('%j and %j', (first, second, isCommon) => {
  expect(areArraysHavingCommonItems(first, second)).toBe(isCommon);
});

// Both names lead to the same operation of the page, so the guard against repeated taps must hold
// under either.
test.each(['onCtaClick', 'onCardClick'] as const)('three taps on a tracker call once through %s', async (name) => {
  const calls = holdCalls();
  const footerSection = { button: { label: 'Confirm', isEnable: true } };
  const data = { titleSection: { title: 'Order 7' }, footerSection, firstAction: ask };
  await render(
    <CardPage
      draw={(actions) => <ProgressTrackerCard data={data} actions={{ onProgressTrackerCardClick: actions[name] }} />}
    />,
  );
  for (let taps = 0; taps < 3; taps++) await fireEvent.press(screen.getByRole('button'));
  expect(calls.count()).toBe(1);
  expect(screen.getByRole('button')).toBeBusy();
  await calls.answer({ status: true });
  expect(screen.getByRole('button')).not.toBeBusy();
  // Waiting is over, but a step that succeeded can't be pressed again.
  expect(screen.getByRole('button')).toBeDisabled();
});

test('the button of an info card rests when the answer asks to wait', async () => {
  const calls = holdCalls();
  await render(
    <CardPage
      draw={({ onCardClick }) => (
        <InfoCardWithButton
          useActionsHook={useActionsHook}
          button={{ text: 'Claim', successText: 'Claimed', firstAction: ask }}
          actions={{ onInfoCardCtaClick: onCardClick }}
        />
      )}
    />,
  );
  await fireEvent.press(screen.getByText('Claim'));
  await calls.answer({ status: true, data: { timerData: { timer: 60_000 } } });
  // The answer's timer keeps the label at "Claim" instead of "Claimed": the call succeeded, but
  // the button has to wait 60 seconds and stays disabled meanwhile.
  expect(screen.getByText('Claim')).toBeVisible();
  expect(screen.getByRole('button')).toBeDisabled();
});
