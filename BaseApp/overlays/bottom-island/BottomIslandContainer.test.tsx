/*
 * Follows the floating islands from a change of screen to the request, the drawing, the closing
 * and the press. Screen, cart and closed islands live in stores that the tests set directly, while
 * a fake back end records each request body. Two islands are answered by default, a plain one and
 * one for the cart, in that order.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { propertiesOf } from '@testing/events';

import { useEventSwitch } from '@/actions';
import { useAppConfigStore } from '@/config/appConfig';
import { useCurrentScreen } from '@/navigation/state';
import { useCartStore } from '@/stores/cart';
import { useBottomIslandStore } from '@/stores/overlays';

import { BottomIslandContainer } from '.';

jest.mock('@/actions');
const onEventSwitch = jest.fn(async () => undefined);
// The hook is called while rendering, so its result has to be in place before the container is
// mounted.
jest.mocked(useEventSwitch).mockReturnValue({ onEventSwitch });

/**
 * The id doubles as title, button text and action data, so one word shows which island was drawn
 * or pressed.
 */
const island = (id: string, type = '') => ({
  id,
  type,
  display: true,
  widget: { title: id, button: { text: `Open ${id}`, ctaAction: { action: 'OPEN', actionData: { id } } } },
});
const asked: unknown[] = [];
const goTo = (name: string) => act(async () => useCurrentScreen.getState().setCurrentScreen(name));
const putIntoCart = (totalItems: number) => act(() => useCartStore.getState().setCart({ cart: { totalItems } }));
/**
 * Goes by position: 0 is news and 1 is the cart, as long as both are drawn.
 */
const close = (place: number) => fireEvent.press(screen.getAllByTestId('bottom-island-detailed-close')[place]!);

beforeEach(async () => {
  asked.length = 0;
  connectCore({
    async fetch(input, init) {
      asked.push(await new Request(input, init).json());
      return Response.json({ data: { bottomIslands: [island('news'), island('cart', 'DYNAMIC_CART_NUDGE')] } });
    },
  });
  useAppConfigStore.getState().setAppConfig({ bottomIslandScreens: { Home: true, Shop: true } });
  // Brings back the first state of the store, so that islands closed in one test aren't missing in
  // the next.
  useBottomIslandStore.setState(useBottomIslandStore.getInitialState());
  useCartStore.getState().setInitialCartLoaded(true);
  // Cart isn't among the configured screens, so mounting makes no request and each test decides
  // when the first one goes out.
  useCurrentScreen.getState().setCurrentScreen('Cart');
  await render(<BottomIslandContainer />);
  await putIntoCart(1);
});

test('screens that want islands ask for them, and tell what was closed', async () => {
  expect(asked).toEqual([]);
  await goTo('Home');
  await screen.findByText('news');
  expect(useBottomIslandStore.getState().isCurrentScreenHaveBottomIsland).toBe(true);
  await close(0);
  expect(screen.queryByText('news')).toBeNull();
  await goTo('Cart');
  expect(screen.toJSON()).toBeNull();
  expect(useBottomIslandStore.getState().isCurrentScreenHaveBottomIsland).toBe(false);
  // What was closed on Home goes along with the request from Shop, so the back end learns of it
  // across screens.
  await goTo('Shop');
  expect(asked).toEqual([
    { screenName: 'Home', dismissedKeys: [] },
    { screenName: 'Shop', dismissedKeys: ['news'] },
  ]);
});

test('a slow answer doesn’t show on the next screen', async () => {
  const answers: ((answer: Response) => void)[] = [];
  // Replaces the connection with one whose answers stay open until the test resolves them, in
  // whichever order it likes.
  connectCore({ fetch: () => new Promise((resolve) => answers.push(resolve)) });
  const answer = (place: number, id: string) =>
    act(async () => answers[place]!(Response.json({ data: { bottomIslands: [island(id)] } })));
  await goTo('Home');
  await goTo('Shop');
  await waitFor(() => expect(answers).toHaveLength(2));
  // Shop, asked second, is answered first. The late answer for Home must then be dropped and not
  // replace what is drawn.
  await answer(1, 'offers');
  await screen.findByText('offers');
  await answer(0, 'news');
  // Waits 100 ms for something that must not come, as a single look could be too early to see it.
  await expect(screen.findByText('news', {}, { timeout: 100 })).rejects.toThrow('Unable to find');
});

// Closing the cart's island holds for the cart as it was: going from one product to two shows it
// again.
test('the cart’s island comes back with the next product', async () => {
  await goTo('Home');
  await screen.findByText('cart');
  await close(1);
  expect(screen.queryByText('cart')).toBeNull();
  await putIntoCart(2);
  expect(screen.getByText('cart')).toBeVisible();
});

// Pressing one island takes both away, not just the one that was pressed. Its place is reported
// counting from 1, so news is 1 of 2.
test('a press does what the island is for, is reported, and clears the screen', async () => {
  await goTo('Home');
  await fireEvent.press(await screen.findByText('Open news'));
  expect(onEventSwitch).toHaveBeenCalledWith('OPEN', { id: 'news' });
  expect(screen.toJSON()).toBeNull();
  expect(await propertiesOf('Bottom Island Widget Clicked')).toEqual([
    {
      CTA: 'Open news',
      Title: 'news',
      'Action id': 'news',
      'Action Type': '',
      'Current Substate Number': 1,
      'Total Substates': 2,
      screen: 'Home',
    },
  ]);
});
