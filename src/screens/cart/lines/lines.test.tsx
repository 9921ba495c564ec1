import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { type CartItem, type CartProduct, useCartStore } from '@/stores/cart';

import { CartListingItem } from './CartListingItem';
import { CartProductCard } from './CartProductCard';
import { CartProductGrid } from './CartProductGrid';
import { categoryMapper } from './categoryMapper';

const line = (sku: string, item?: Partial<CartProduct>, freeProduct = false): CartItem => ({
  quantity: 2,
  freeProduct,
  item: { sku, title: sku, pricing: { actualPrice: 300 }, ...item },
});

afterEach(() => act(() => useCartStore.getState().resetCart()));

test('gifts come first, then the categories as they are met', () => {
  const groups = categoryMapper([
    line('oil', { category: 'hair' }),
    line('cream', { category: '50' }),
    line('box'),
    line('comb', { category: 'hair' }),
    line('soap', { category: 'hair' }, true),
  ]);
  expect([...groups].map(([key, lines]) => [key, ...lines.map(({ item }) => item.sku)])).toEqual([
    ['freeGifts', 'soap'],
    ['hair', 'oil', 'comb'],
    ['50', 'cream'],
    ['', 'box'],
  ]);
});

test('of two lines with one product, the one that is taken out goes', async () => {
  const grid = (...lines: CartItem[]) => <CartProductGrid state={{ categoryMappedState: categoryMapper(lines) }} />;
  const [oil, sameOil, comb] = [line('oil'), line('oil', { title: 'oil at half price' }), line('comb')];
  await render(grid(oil, sameOil, comb));
  await screen.rerender(grid(comb, oil));
  expect(screen.getAllByTestId('cartProductName').flatMap(({ children }) => children)).toEqual(['comb', 'oil']);
});

test.each([
  [250, false, ['₹300', '₹250']],
  [0, false, ['₹300']],
  [300, false, ['₹300']],
  [250, true, ['Free']],
])('a card at %d of 300 (gift: %s) reads %j', async (discountedPrice, isGift, texts) => {
  const cartProduct = line('oil', { pricing: { actualPrice: 300, discountedPrice } }, isGift);
  const onCartUpdateProduct = jest.fn();
  await render(<CartProductCard state={{ cartProduct }} actions={{ onCartUpdateProduct }} />);
  expect(screen.getAllByTestId(/Price$/).flatMap(({ children }) => children)).toEqual(texts);
  await fireEvent.press(screen.getByLabelText('Increase quantity'));
  expect(onCartUpdateProduct).toHaveBeenCalledTimes(isGift ? 0 : 1);
});

test('while the cart changes, a card’s buttons rest, and only the changing line shows a spinner', async () => {
  const onCartUpdateProduct = jest.fn();
  const cards = ['oil', 'comb'].map((sku) => (
    <CartProductCard key={sku} state={{ cartProduct: line(sku) }} actions={{ onCartUpdateProduct }} />
  ));
  await render(<>{cards}</>);
  await act(() => useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'oil' }));
  for (const button of screen.getAllByLabelText(/crease quantity$/)) await fireEvent.press(button);
  expect(onCartUpdateProduct).not.toHaveBeenCalled();
  expect([screen.getAllByLabelText('Updating').length, screen.getAllByTestId('productQuantity').length]).toEqual([
    1, 1,
  ]);
});

test.each([
  ['a line', {}, null, true, false],
  ['a line beside the changing one', {}, 'comb', true, false],
  ['a gift', { isFree: true }, null, false, false],
  ['the changing line', {}, 'oil', false, true],
  ['a changing line without a price', { product: { sku: 'oil' } }, 'oil', false, false],
])('%s of the list', async (_, props, itemBeingUpdated, hasStepper, hasSpinner) => {
  useCartStore.setState({ isCartUpdating: itemBeingUpdated !== null, itemBeingUpdated });
  await render(<CartListingItem product={line('oil').item} quantity={2} {...props} />);
  expect([!!screen.queryByLabelText('incrementValue'), !!screen.queryByLabelText('Updating')]).toEqual([
    hasStepper,
    hasSpinner,
  ]);
});

test('a medicine explains its prescription and offers help, unless it is virtual', async () => {
  const onContactSupportClick = jest.fn();
  const props = { isRx: true, prescriptionBottomSheetData: { details: 'By law' }, actions: { onContactSupportClick } };
  await render(<CartListingItem {...props} product={line('pill').item} />);
  await fireEvent.press(screen.getByLabelText('Why a prescription is needed'));
  await fireEvent.press(await screen.findByText('Contact Us'));
  expect(onContactSupportClick).toHaveBeenCalledWith('WHATSAPP');

  await screen.rerender(<CartListingItem {...props} product={line('call', { isVirtual: true }).item} />);
  expect(screen.queryByLabelText('Why a prescription is needed')).toBeNull();
});
