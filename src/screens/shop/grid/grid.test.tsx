/*
 * Tests the grid through its container, with the real cart store but with navigation, requests and
 * adding to the cart mocked. The first tests cover paging, using fake timers and list events fired
 * by hand. The later ones cover keys, what presses do with and without the caller's handlers, and
 * how several grids share the request for sold-out texts.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { range } from 'es-toolkit';

import { fetchResource } from '@/core/http';
import { AppUtilitiesProvider } from '@/stores/app-utilities';
import { onAddToCartV2, useCartStore } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';

import { gridData, type IGridSection, ProductCardGridContainer } from '.';

/**
 * Jest lifts its mock calls above the imports and lets their factories use outer variables only if
 * the names begin with "mock".
 */
const mockOpenProduct = jest.fn();
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({ onProductCardClick: mockOpenProduct }) }));
// Only the adding is replaced; the rest of the store is real, so tests can set the cart's state.
jest.mock('@/stores/cart', () => ({ ...jest.requireActual('@/stores/cart'), onAddToCartV2: jest.fn() }));
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), fetchResource: jest.fn() }));
jest.mock('@/core/errors/logError');

const serum = { sku: 'S1', urlKey: 'serum', name: 'Serum', price: 500, image: ['https://a/1.png', 'https://a/2.png'] };
/**
 * Typed loosely so that entries may lack fields, even all of them.
 */
const grid = (products: readonly object[], props?: object) => (
  <ProductCardGridContainer sections={[{ key: 'grid', ...gridData({ products }) }]} category="hair" {...props} />
);
const show = (view: React.ReactElement) => render(view, { wrapper: AppUtilitiesProvider });
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks removes their calls but not their answers, so the default answer is set
  // again here.
  jest.mocked(fetchResource).mockResolvedValue({ data: {} });
  useCartStore.getState().resetCart();
});
// Runs after a failed test too, so fake timers don't leak into the next one.
afterEach(() => jest.useRealTimers());

test('draws ten more products each time the end comes near, but not twice for one page', async () => {
  jest.useFakeTimers();
  await show(grid(range(25).map((at) => ({ ...serum, sku: `S${at}` }))));
  const list = () => screen.getByTestId('productCardGrid');
  // Counts the products in the list's rows, which doesn't depend on how many rows the list has
  // mounted.
  const count = () => list().props.data.flatMap(({ products }: IGridSection) => products).length;
  const lengths = [count()];
  for (let turn = 0; turn < 3; turn += 1) {
    await fireEvent(list(), 'endReached');
    // Comes during the pause of the first signal and must not add a second page.
    await fireEvent(list(), 'endReached');
    // The limit goes from 10 to 20 to 30. With 25 products nothing is left by the third turn, so
    // no loader appears.
    expect(screen.queryAllByLabelText('Loading')).toHaveLength(turn < 2 ? 1 : 0);
    await act(() => jest.advanceTimersByTimeAsync(100));
    lengths.push(count());
  }
  expect(lengths).toEqual([10, 20, 25, 25]);
});

test('a choice that is as long as the last one, and has more, goes on too', async () => {
  jest.useFakeTimers();
  // The count in the SKU makes the two choices differ in each product, though both first show ten.
  const products = (count: number) => grid(range(count).map((at) => ({ ...serum, sku: `${count}-${at}` })));
  const list = () => screen.getByTestId('productCardGrid');
  let height = 0;
  // Plays the part of the layout, with 300 for each row and 70 for the loader's place, and reports
  // a size only when it has changed. With 2 columns, ten products measure 1500; 25 products have
  // the same five rows but also the place, so 1570, and the list tells of its end again.
  async function measure() {
    const measured = list().props.data.length * 300 + screen.queryAllByTestId('loaderPlace').length * 70;
    if (measured !== height) await fireEvent(list(), 'contentSizeChange', 1000, measured);
    height = measured;
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  await show(products(10));
  // With a viewport of 3000 the end is near from the start.
  await fireEvent(list(), 'layout', { nativeEvent: { layout: { width: 1000, height: 3000 } } });
  await measure();
  await screen.rerender(products(25));
  await measure();
  // The first ten and one further page.
  expect(list().props.data.flatMap((row: IGridSection) => row.products)).toHaveLength(20);
});

test('each entry has a card, also without a SKU or for the second time', async () => {
  await show(grid([serum, { name: 'No SKU' }, {}, serum]));
  // The empty entry has no name to find, so four entries give three titles.
  expect(screen.getAllByText(/Serum|No SKU/).map(({ props }) => props.children)).toEqual(['Serum', 'No SKU', 'Serum']);
});

test('by itself it opens the product and adds it to the cart, unless that is changing', async () => {
  await show(grid([serum]));
  // The record has the name as its title and the first of the two images.
  const product = expect.objectContaining({ sku: 'S1', title: 'Serum', image: 'https://a/1.png' });
  await press('Serum');
  expect(mockOpenProduct).toHaveBeenCalledWith(product, 'shop', { category: 'hair', subcategory: '' });

  await press('Add to Cart');
  // Another product is being changed, yet this card's button is held back as well.
  await act(() => useCartStore.setState({ isCartUpdating: true, itemsBeingUpdated: ['another'] }));
  await fireEvent.press(screen.getByRole('button', { name: /^Add to Cart/ }));
  // One call in spite of two presses. The store is told not to send an event, and the check below
  // finds just the one from the click.
  expect(jest.mocked(onAddToCartV2).mock.calls).toEqual([[{ product, shouldTriggerEvent: false }]]);
  expect(await takeEvents()).toMatchObject([[EVENT_MAP.ADD_TO_CART_CLICK, { 'SKU Code': 'S1', source: 'shop' }]]);
});

// The third row has an empty label for the added state: the text stays "Add to Cart", but the
// press removes.
test.each([
  [{}, 'Add to Cart', 'handleProductAdd'],
  [{ isAdded: true, addedCtaLabel: 'Added' }, 'Added', 'handleProductRemove'],
  [{ isAdded: true, addedCtaLabel: '' }, 'Add to Cart', 'handleProductRemove'],
  [{}, 'Serum', 'handleProductCardClick'],
])('for a kit, with %j a press on "%s" goes to %s alone', async (entry, text, handler) => {
  const handlers = { handleProductAdd: jest.fn(), handleProductRemove: jest.fn(), handleProductCardClick: jest.fn() };
  await show(grid([{ ...serum, ...entry }], handlers));
  // Looks inside the button's box first, and on the whole screen for the title, which lies outside
  // it.
  await fireEvent.press(within(screen.getByTestId('Add to Cart')).queryByText(text) ?? screen.getByText(text));
  // The default actions are listed too, so the check also proves that a caller's handler replaces
  // them.
  const called = Object.entries({ ...handlers, mockOpenProduct, onAddToCartV2: jest.mocked(onAddToCartV2) });
  expect(called.filter(([, it]) => it.mock.calls.length > 0).map(([name]) => name)).toEqual([handler]);
});

test('the texts of what is sold out are asked for once, and again by a later grid after a failure', async () => {
  const soldOut = [{ ...serum, outOfStock: true }];
  const grids = (count: number) =>
    range(count).map((at) => (
      <ProductCardGridContainer key={at} sections={[{ key: 'grid', ...gridData({ products: soldOut }) }]} />
    ));
  // Only the first request fails; the two grids share it and fall back to the localised text.
  jest.mocked(fetchResource).mockRejectedValueOnce(new Error('Offline'));
  await show(<>{grids(2)}</>);
  expect(screen.getAllByText('Out of stock')).toHaveLength(2);
  expect(fetchResource).toHaveBeenCalledTimes(1);

  jest.mocked(fetchResource).mockResolvedValue({ data: { outOfStockProduct: { outOfStockLabel: 'Back soon' } } });
  // The third grid, mounted after the failure, asks again, and its answer reaches the two earlier
  // grids as well.
  await screen.rerender(<>{grids(3)}</>);
  expect(await screen.findAllByText('Back soon')).toHaveLength(3);
  // After a success, a fourth grid makes no further request, so the total stays at two.
  await screen.rerender(<>{grids(4)}</>);
  expect(fetchResource).toHaveBeenCalledTimes(2);
});
