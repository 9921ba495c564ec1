/*
 * Draws the product card with its real button, texts and cart store, and checks what a press does
 * and what shows. Each test starts from one complete product and overrides only what it is about.
 * The card's two actions are mocks shared by the tests, cleared before each one, while the cart
 * store is reset after each.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { showToast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { useCartStore } from '@/stores/cart';

import ProductCard, { type IProductCardProps } from '.';

jest.mock('@/core/toast');
jest.mock('@/utils/analytics');

/**
 * The other concerns are decoys: a null, a wrongly cased "for" and another label must all be
 * skipped before "For" is found.
 */
const serum: IProductCardProps = {
  sku: 'ZV1002',
  urlKey: 'hair-serum',
  title: 'Hair Serum',
  rating: { rating: '4.3', count: 120 },
  pricing: { actualPrice: 699, discountedPrice: 549 },
  concerns: [
    null,
    { label: 'for', text: 'Cats' },
    { label: 'Size', text: '50 ml' },
    { label: 'For', text: ' Hair fall ' },
  ],
};
const onAddToCart = jest.fn();
const onProductCardClick = jest.fn();
const draw = (props?: IProductCardProps) => (
  <ProductCard {...serum} actions={{ onAddToCart, onProductCardClick }} from="Shop" {...props} />
);
const button = (name: string) => screen.getByRole('button', { name });

beforeEach(() => jest.clearAllMocks());
// The store outlives a test, so a cart left updating would keep later cards from adding.
afterEach(() => useCartStore.getState().resetCart());

test('the button adds the product, the title and the rest of the card open it', async () => {
  await render(draw());
  await fireEvent.press(button('Add To Cart'));
  // The product above has no category and no name: "hair" is the card's default, and the name is
  // taken from the title.
  const product = expect.objectContaining({
    sku: 'ZV1002',
    urlKey: 'hair-serum',
    name: 'Hair Serum',
    category: 'hair',
  });
  // The second argument is fixed in the card and doesn't follow the list's name, which only the
  // opening press passes on.
  expect(onAddToCart.mock.calls).toEqual([[product, 'HomePage']]);
  expect(onProductCardClick).not.toHaveBeenCalled();
  await fireEvent.press(button('Hair Serum'));
  expect(onProductCardClick.mock.calls).toEqual([[product, 'Shop']]);
  await fireEvent.press(screen.getByTestId('productCart'));
  // One call from the title and one from the card. A title press that also reached the card around
  // it would make three.
  expect(onProductCardClick).toHaveBeenCalledTimes(2);
});

test('a product without a SKU can be opened, but not added', async () => {
  await render(draw({ sku: undefined }));
  await fireEvent.press(button('Add To Cart'));
  expect(onAddToCart).not.toHaveBeenCalled();
  await fireEvent.press(button('Hair Serum'));
  expect(onProductCardClick).toHaveBeenCalledTimes(1);
});

// In the last row both SKUs are empty and therefore equal, so comparing them alone would make the
// card busy. A missing SKU has to rule that out first.
test.each([
  ['this product', 'ZV1002', serum, true],
  ['another product', 'ZV1001', serum, false],
  ['several products', '', serum, false],
  ['several products, and this one has no SKU', '', { sku: undefined }, false],
])('while the cart changes %s, no card adds, and only its own is busy', async (_, updatingItemId, product, isBusy) => {
  // The store decides whether a press may add, and the properties decide what is drawn, so both
  // have to say that the cart changes.
  useCartStore.setState({ isCartUpdating: true });
  await render(draw({ ...product, isCartUpdating: true, updatingItemId }));
  expect(screen.queryByText('Add To Cart') === null).toBe(isBusy);
  // This finds the busy button too, because its accessibility label stays when the spinner
  // replaces its text.
  await fireEvent.press(button('Add To Cart'));
  expect(onAddToCart).not.toHaveBeenCalled();
});

test('what is sold out can be asked for, not added, also while the cart changes', async () => {
  useCartStore.setState({ isCartUpdating: true });
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
  const outOfStockProduct = { outOfStockCtaLabel: 'Tell me' };
  await render(draw({ outOfStock: true, outOfStockProduct, ctaButtonText: 'Buy' }));
  expect(screen.getByText('Out of stock')).toBeOnTheScreen();
  // The configured text "Buy" only names the button's place here, while the button itself carries
  // the label for sold-out products.
  await fireEvent.press(within(screen.getByTestId('Buy')).getByRole('button', { name: 'Tell me' }));
  const text1 = 'Thank you for your request. We will notify you as soon as the product is back in stock';
  expect(showToast).toHaveBeenCalledWith({ type: 'good', text1 });
  expect(onAddToCart).not.toHaveBeenCalled();
});

test('only what is known of a product shows', async () => {
  await render(draw());
  expect(screen.getByText('120 Reviews')).toBeOnTheScreen();
  expect(screen.getByText('For: Hair fall')).toBeOnTheScreen();

  // A rating of 0 hides the count of 3 as well. The other values have shapes that a server might
  // send by mistake, and must neither show nor throw.
  await render(draw({ rating: { rating: 0, count: 3 }, concerns: {} as never, pricing: null, tag: 'New' as never }));
  // The pattern matches every text that isn't empty, so the list proves that nothing else is
  // shown.
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['Hair Serum', 'Add To Cart']);
});

test('a list that draws again doesn’t draw its cards again', async () => {
  const isRead = jest.fn();
  // The getter serves as a counter, since the card reads this property each time it draws. The
  // same object is passed both times, as a new one would itself cause a redraw.
  const config = {
    get isSolidBg() {
      isRead();
      return false;
    },
  };
  const { rerender } = await render(<ProductCard {...serum} config={config} />);
  expect(isRead).toHaveBeenCalled();
  isRead.mockClear();
  await rerender(<ProductCard {...serum} config={config} />);
  expect(isRead).not.toHaveBeenCalled();
});
