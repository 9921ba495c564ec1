/*
 * Renders the whole buy bar against the actual stores, with navigation and app actions mocked and
 * a fetch that answers when a test says so. A test usually shows the bar, presses buttons while
 * requests hang, checks the busy state, then calls `answer` and checks what was added, opened and
 * reported. `adds` records the SKU and query string of each add, which shows both how many pieces
 * were bought and whether in one click.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useRawUserStore } from '@/session/user';
import { onAddToCartV2, useCartStore } from '@/stores/cart';
import { useGetPaymentOptionsOneClickStore as useOneClickStore } from '@/stores/one-click';
import { useATCBottomSheetStore } from '@/stores/suggestions';
import { EVENT_MAP } from '@/utils/analytics';

import { BottomButton } from '.';
import { packPrices } from './packPrices';

/**
 * Jest hoists the mocks above these constants and permits outer names that begin with `mock`;
 * reading them inside functions delays the access until they are assigned.
 */
const mockNavigate = jest.fn();
const mockAppAction = jest.fn();
jest.mock('@/core/navigation/navigationRef', () => ({
  ...jest.requireActual('@/core/navigation/navigationRef'),
  navigate: (...target: unknown[]) => mockNavigate(...target),
}));
jest.mock('@/actions', () => ({ useAppActions: () => ({ handleAppAction: mockAppAction }) }));

const OIL = { sku: 'oil', urlKey: 'oil', outOfStock: false };
/**
 * The nameless first pack is there to be skipped: the tests expect the choice to begin with
 * 'small'.
 */
const PACKS = [{ sku: 'unlisted' }, { sku: 'small', name: 'Small' }, { sku: 'large', name: 'Large' }];

let adds: string[];
let suggestions: object | undefined;
/** The back end holds its answers until the test lets them go. */
let held: PromiseWithResolvers<void>;

// The stores outlive a test, so they are reset here; otherwise a sheet opened in one test would
// still be open in the next.
beforeEach(() => {
  jest.clearAllMocks();
  adds = [];
  suggestions = { bottomSheetProducts: { sections: [{ products: [{ sku: 'comb' }] }] } };
  held = Promise.withResolvers();
  useCartStore.getState().resetCart();
  useOneClickStore.setState(useOneClickStore.getInitialState());
  useATCBottomSheetStore.setState(useATCBottomSheetStore.getInitialState());
  connectCore({
    async fetch(input, init) {
      const request = new Request(input, init);
      const { pathname, search } = new URL(request.url);
      // Recorded before the wait, so adds can be counted while the answers are held. A one-click
      // add reads 'oil?oneClickCheckout=1'.
      if (pathname === '/cart/V2') adds.push((await request.json()).cartItems[0].sku + search);
      await held.promise;
      return Response.json({ data: pathname === '/cart/V2' ? { totalItems: 1 } : suggestions });
    },
  });
});

/**
 * Without packs `revertToDefault` is true, so "Buy Now" buys the product itself; `dynamicState` is
 * spread last and can override both defaults. The same product goes into `packCard`, whose SKU the
 * bar watches for updates.
 */
function show({ dynamicState, packCard, ...props }: ComponentProps<typeof BottomButton> = {}) {
  const state = { product: OIL, revertToDefault: !packCard, ...dynamicState };
  return render(<BottomButton {...props} dynamicState={state} packCard={{ ...packCard, product: state.product }} />);
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const busyButtons = () => screen.queryAllByRole('button', { busy: true }).map(({ props }) => props.accessibilityLabel);
const sheet = () => useATCBottomSheetStore.getState();

/**
 * Once released, later requests pass at once too, so nothing can be held again in the same test.
 */
async function answer() {
  await act(async () => held.resolve());
  await waitFor(() => expect([useCartStore.getState().isCartUpdating, busyButtons()]).toEqual([false, []]));
}

const ADDED = [EVENT_MAP.ADD_TO_CART_CLICK, { 'SKU Code': 'oil', source: 'PDP' }];
/**
 * The key 'Checkout Type ' ends in a space, which has to match the reported key exactly.
 */
const BOUGHT = [EVENT_MAP.BUY_NOW_CLICKED, { 'SKU Code': 'oil', Source: 'PDP', 'Checkout Type ': 'Cart Checkout' }];

// In the second row the first "Buy Now" adds the piece, "Add to Cart" is ignored because that add
// is still running, and the second "Buy Now" reports and navigates again without another add.
// Hence two events, two visits to the cart and one entry in `adds`.
test.each([
  [['Add to Cart', 'Add to Cart'], 'ATC BottomSheet', [ADDED]],
  [['Buy Now', 'Add to Cart', 'Buy Now'], 'BN ATC Bottom Sheet', [BOUGHT, BOUGHT]],
])('%j buys one piece, opens the cart for each "Buy Now", and then suggests more', async (presses, source, events) => {
  await show();
  for (const name of presses) await press(name);
  expect(busyButtons()).toEqual([presses[0]]);
  // Busy buttons have to stay pressable at full opacity, because "Buy Now" is honoured even during
  // an add.
  for (const button of screen.getAllByRole('button')) {
    expect(button).toBeEnabled();
    expect(StyleSheet.flatten(button.props.style).opacity ?? 1).toBe(1);
  }
  const cart = ['Cart', { analyticsSource: 'buy now', isBuyTriggered: true }];
  expect(mockNavigate.mock.calls).toEqual(presses.filter((name) => name === 'Buy Now').map(() => cart));
  await answer();
  await waitFor(() => expect(sheet()).toMatchObject({ showAtcBottomSheet: true, atcBottomSheetSource: source }));
  expect(adds).toEqual(['oil']);
  expect(await takeEvents()).toMatchObject(events);
});

// One click falls back to the ordinary purchase here: the cart is updating and the piece doesn't
// count as held yet, so the cart page opens and the one-click sheet stays closed.
test.each([false, true])('"Buy Now" over an add of the same product shows that instead (one click: %s)', async (is) => {
  useOneClickStore.setState({ isBuyNowEligible: is });
  await show();
  await press('Add to Cart');
  await press('Buy Now');
  expect(busyButtons()).toEqual(['Buy Now']);
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  await answer();
  expect(adds).toEqual(['oil']);
  expect(useOneClickStore.getState().showBuyNowBS).toBe(false);
  expect(await takeEvents()).toMatchObject([ADDED, BOUGHT]);
});

// The comb's add marks the cart as updating, but not the oil. The bar watches its own product and
// shows no spinner, whereas the pack sheet watches the whole cart and disables "Save".
test('another product on its way holds the bar back in nothing, but a pack can’t be confirmed', async () => {
  await show({ packCard: { items: PACKS } });
  // `void` keeps `act` from waiting for an add that can't finish before the answers are released.
  await act(async () => void onAddToCartV2({ product: { sku: 'comb' } }));
  await waitFor(() => expect(adds).toEqual(['comb']));
  await press('Buy Now');
  expect(busyButtons()).toEqual([]);
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await press('Cancel');
  await press('Add to Cart');
  expect(busyButtons()).toEqual(['Add to Cart']);
  await answer();
  expect(adds).toEqual(['comb', 'oil']);
});

test('a pack is bought by its own SKU, and each opening starts with the first that is listed', async () => {
  await show({ packCard: { items: PACKS } });
  await press('Buy Now');
  await fireEvent.press(screen.getByText('Large'));
  await press('Cancel');
  await press('Buy Now');
  // Closing unmounts the sheet, so the earlier pick of 'Large' is gone.
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Small/);
  await fireEvent.press(screen.getByText('Large'));
  await press('Save');
  expect(screen.queryByText('Large')).toBeNull();
  await answer();

  const source = 'buy now modal';
  expect(adds).toEqual(['large']);
  expect(mockNavigate.mock.calls).toEqual([['Cart', { analyticsSource: source, isBuyTriggered: true }]]);
  expect(await takeEvents()).toMatchObject([
    [EVENT_MAP.BUYNOW_CHECKOUT, { 'SKU Code': 'large', 'Base SKU Code': 'oil', source }],
    [EVENT_MAP.BUY_NOW_CLICKED, { 'SKU Code': 'oil', Source: source, 'Upsell enabled': true }],
  ]);
});

test.each([
  ['the product', undefined, ['Buy Now'], 'oil'],
  ['a pack', { items: PACKS, buttonCTA: 'Continue' }, ['Buy Now', 'Continue'], 'small'],
])('in one click, %s passes by the cart page and the suggestions', async (_, packCard, presses, sku) => {
  useOneClickStore.setState({ isBuyNowEligible: true });
  await show({ packCard });
  for (const name of presses) await press(name);
  await answer();
  // A timer opens the sheet some time after the press, so its flag is waited for.
  await waitFor(() => expect(useOneClickStore.getState().showBuyNowBS).toBe(true));
  expect(adds).toEqual([`${sku}?oneClickCheckout=1`]);
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(sheet().showAtcBottomSheet).toBe(false);
});

test('a piece that the cart holds already is bought in one click without a second one, and reported', async () => {
  useOneClickStore.setState({ isBuyNowEligible: true });
  // With one piece held, the bar refetches the cart instead of adding, so `adds` stays empty
  // although the click is reported.
  useCartStore.getState().setCart({ cart: { totalItems: 1, products: [{ item: { sku: 'oil' }, quantity: 1 }] } });
  await show();
  await press('Buy Now');
  await waitFor(() => expect(useOneClickStore.getState().showBuyNowBS).toBe(true));
  expect(adds).toEqual([]);
  expect(await takeEvents()).toMatchObject([[EVENT_MAP.BUY_NOW_CLICKED, { 'SKU Code': 'oil', Source: 'PDP' }]]);
});

describe('a product that isn’t known to be in stock', () => {
  // Leaving `outOfStock` out differs from false: the bar sells on an explicit false alone, so this
  // product gets the notify button.
  const unknown = { dynamicState: { product: { sku: 'oil', urlKey: 'oil' } } };
  const logIn = (isLoggedIn: boolean) => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } });
  beforeEach(() => logIn(true));
  // The shared setup doesn't reset the user store, so the login has to be undone here.
  afterEach(() => act(() => logIn(false)));

  test('is asked for once, and never said to be in the cart', async () => {
    await show({ ...unknown, stickyButtonsConfig: { enableCustomConfig: true, ctas: [{ label: 'Ask' }] } });
    await press('Notify Me');
    await press('Notify Me');
    expect(busyButtons()).toEqual([]);
    await answer();
    await waitFor(() => expect(sheet()).toMatchObject({ showAtcBottomSheet: true, isProductOutOfStock: true }));
    expect(await takeEvents()).toHaveLength(1);
    expect(screen.queryByText('Ask')).toBeNull();
  });

  test('without suggestions takes the page’s own flow', async () => {
    const onNotifyMe = jest.fn();
    suggestions = undefined;
    await show({ ...unknown, onNotifyMe });
    await press('Notify Me');
    await answer();
    await waitFor(() => expect(onNotifyMe).toHaveBeenCalledTimes(1));
  });
});

test('a discontinued product has its own button, also when it is sold out', async () => {
  const cta = { label: 'See others', action: 'SHOP', actionData: { category: 'hair' } };
  const product = { ...OIL, outOfStock: true, isDiscontinuedProduct: true };
  await show({ dynamicState: { product, discontinuedProductCta: cta } });
  await press('See others');
  const eventData = { Source: 'Discontinued PDP', label: 'See others', link: 'hair' };
  expect(mockAppAction).toHaveBeenCalledWith({
    action: 'SHOP',
    actionData: { category: 'hair' },
    analyticsPayload: { eventName: 'CTA Clicked', eventData },
  });
});

test('configured buttons buy the page’s product or run their link, and each can be read', async () => {
  const onBottomPDPCtaClick = jest.fn();
  // The BUY_NOW entry takes the bar's own label, so 'Not shown' never appears. A missing variant
  // counts as PRIMARY, which is outlined, while FILLED gives the white label.
  const ctas = [
    { label: 'Ask', variant: 'FILLED', link: { action: 'CHAT', actionData: { a: 1 } }, analyticsData: {} },
    { label: 'Take it', link: { action: 'ADD_TO_CART' } },
    { label: 'Not shown', link: { action: 'BUY_NOW' } },
  ];
  await show({ stickyButtonsConfig: { enableCustomConfig: true, ctas }, actions: { onBottomPDPCtaClick } });
  expect(screen.getByText('Ask')).toHaveStyle({ color: '#FFFFFF' });
  expect(screen.getByText('Buy Now')).not.toHaveStyle({ color: '#FFFFFF' });
  await press('Ask');
  expect(onBottomPDPCtaClick).toHaveBeenCalledWith('CHAT', { a: 1 }, {});
  await press('Take it');
  await press('Buy Now');
  // An ADD_TO_CART button is busy whenever this product is being updated, the "Buy Now" one just
  // when it was also pressed last; here both hold.
  expect(busyButtons()).toEqual(['Take it', 'Buy Now']);
  await answer();
  expect(adds).toEqual(['oil']);
});

// A lower offer above zero becomes the price, with the actual price as the list price; an equal,
// zero or absent offer leaves the actual price alone. If the actual price is 0, the offer of 399
// stands by itself. Prices with a thousands comma keep their spelling: '1,299' replaces '1,499'.
test.each([
  [499, 399, '399', '499'],
  [499.5, 399.3, '399.3', '499.5'],
  [499, 499, '499', undefined],
  [499, 0, '499', undefined],
  ['1,499', undefined, '1,499', undefined],
  ['1,499', '1,299', '1,299', '1,499'],
  [0, 399, '399', undefined],
])('a pack of %s offered at %s costs %s in place of %s', (actualPrice, discountedPrice, price, listPrice) => {
  expect(packPrices({ actualPrice, discountedPrice })).toEqual({ price, listPrice });
});
