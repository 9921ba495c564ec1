/*
 * Tests the recommendation band from the layout of its rows up to presses on its cards. The row
 * rules are checked as plain functions; the rest renders components and presses what a customer
 * would see. App actions, adding to the cart and the product preview are replaced by mocks, while
 * the cart store stays real so that a test can set its progress.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { layOut } from '@testing/layOut';
import { faultsWhenSpoilt } from '@testing/spoil';
import { range } from 'es-toolkit';
import type { ReactElement } from 'react';
import { Text as MockText } from 'react-native';

import { useCartStore } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';

import { CartRecommendationContainer, ProductRecommendation } from '.';
import { rowsOf, titled } from './groups';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables whose
 * names begin with "mock", so the prefix has to stay.
 */
const mockAppActions = jest.fn();
const mockAdd = jest.fn();
jest.mock('@/actions', () => ({ useAppActions: () => ({ handleAppActions: mockAppActions }) }));
// Everything but the adding call comes from the real module, since the tests read and set the
// actual store.
jest.mock('@/stores/cart', () => ({
  ...jest.requireActual('@/stores/cart'),
  // The arrow looks mockAdd up when it is called. Passing mockAdd directly would read it while the
  // imports run, before it has a value.
  onAddToCartV2: (request: object) => mockAdd(request),
}));
// A line of text stands in for the preview, enough to show which product it was opened for.
jest.mock('@/shared/product/MiniProductPage', () => ({
  MiniProductSheet: ({ data }: { data: { urlKey: string } }) => <MockText>{`Preview of ${data.urlKey}`}</MockText>,
}));

const product = (name: string) => ({ sku: name, urlKey: name, title: name });
/**
 * The names count from zero: `group('A', 3)` holds A0, A1 and A2.
 */
const group = (title: string, count: number) => ({ title, products: range(count).map((it) => product(title + it)) });

async function show(view: ReactElement) {
  await render(view);
  await layOut();
}

// The store outlives a test, and one below leaves it in the middle of an update, so it is reset
// along with the recorded calls.
beforeEach(() => {
  jest.clearAllMocks();
  useCartStore.getState().resetCart();
});

// Five products (3 + 2) share one row under the first title, while six (3 + 3) keep their groups.
// An empty first title becomes "Ours" and a later one stays empty. With "View All" on, even six
// make a single row.
test.each([
  [[group('A', 3), group('B', 2)], false, ['A: 5']],
  [[group('A', 3), group('B', 3)], false, ['A: 3', 'B: 3']],
  [[group('', 3), group('', 3)], false, ['Ours: 3', ': 3']],
  [[group('', 3), group('B', 3)], true, ['Ours: 6']],
])('the band lays out its groups (%#)', (groups, showViewAll, expected) => {
  const rows = rowsOf(titled(groups, 'Ours'), showViewAll);
  expect(rows.map(({ title, products }) => `${title}: ${products.length}`)).toEqual(expected);
});

test('"View All" is offered for six products, and its cards open a preview in place of the page', async () => {
  const actions = { onProductCardClick: jest.fn(), onAddToCart: jest.fn() };
  await show(<CartRecommendationContainer products={[group('A', 5)]} showViewAll />);
  // Five products are the most that still go without the link.
  expect(screen.queryByText('View All')).toBeNull();

  // The sixth product, in a second group, brings the link out.
  const groups = [group('A', 5), group('B', 1)];
  await show(<CartRecommendationContainer products={groups} showViewAll source="Cart" actions={actions} />);
  await fireEvent.press(screen.getByText('A0'));
  await fireEvent.press(screen.getByText('View All'));
  await layOut();
  await fireEvent.press(screen.getByLabelText('Add To Cart: B0'));
  await fireEvent.press(screen.getByText('B0'));
  expect(screen.getByText('Preview of B0')).toBeVisible();
  // One call is expected, from the press in the band. The press on B0 in the sheet opened the
  // preview and didn't reach the page's callback.
  expect(actions.onProductCardClick.mock.calls).toMatchObject([[product('A0'), 'Cart']]);
  expect(actions.onAddToCart.mock.calls).toMatchObject([
    [{ product: product('B0'), isMiniCart: false, source: 'Cart' }],
  ]);
});

test('on the contacts’ page a card aims copies of the actions at its product, and adds once', async () => {
  // The first action is frozen, so code that wrote the urlKey into it would fail. The second has
  // no data at all, which the copy must bear.
  const actions = [Object.freeze({ action: 'A', actionData: Object.freeze({ path: 'Page' }) }), { action: 'B' }];
  // The last product has no SKU, for the press below that must add nothing.
  const products = [...group('A', 2).products, { title: 'Without a SKU' }];
  await show(<ProductRecommendation widgetData={{ recommended: [{ title: 'A', products }], actions }} />);
  await fireEvent.press(screen.getByText('A1'));
  expect(mockAppActions).toHaveBeenCalledWith([
    { action: 'A', actionData: { path: 'Page', urlKey: 'A1' } },
    { action: 'B', actionData: { urlKey: 'A1' } },
  ]);

  await fireEvent.press(screen.getByLabelText('Add To Cart: Without a SKU'));
  await fireEvent.press(screen.getByLabelText('Add To Cart: A0'));
  // With A0 marked as being updated, its button must report itself busy and ignore a second press.
  await act(() => useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'A0', itemsBeingUpdated: ['A0'] }));
  await fireEvent.press(screen.getByLabelText('Add To Cart: A0'));
  expect(screen.getByRole('button', { busy: true })).toHaveAccessibleName('Add To Cart: A0');
  // Three presses on add buttons leave one call: the product without a SKU and the busy one add
  // nothing.
  expect(mockAdd).toHaveBeenCalledTimes(1);
  expect(await takeEvents()).toMatchObject([
    [EVENT_MAP.PRODUCT_CARD_CLICKED, { 'Product ID': 'A1', Source: 'Cart Add On' }],
    [EVENT_MAP.ADD_TO_CART_CLICK, { 'Product ID': 'A0', source: 'ContactSyncList' }],
  ]);
});

test('the band bears whatever a page sends', async () => {
  // The nested parts are filled in as well, so that the helper has a rating, a concern and a price
  // to spoil and not just top-level fields. An empty list of faults is the pass.
  const comb = {
    ...product('comb'),
    image: 'https://a.example/comb.png',
    rating: { rating: 4 },
    concerns: [{ label: 'For', text: 'knots' }],
    pricing: { actualPrice: 199, discountedPrice: 149, showMRPDisclaimer: true },
  };
  const band = <ProductRecommendation widgetData={{ recommended: [{ title: 'A', products: [comb] }] }} />;
  expect(await faultsWhenSpoilt(band)).toEqual([]);
});
