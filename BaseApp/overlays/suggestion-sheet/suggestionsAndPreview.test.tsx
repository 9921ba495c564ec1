import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { layOut } from '@testing/layOut';
import { mountApp } from '@testing/mountApp';

import { navigate } from '@/core/navigation/navigationRef';
import { useGenericBottomSheetStore } from '@/stores/overlays';
import { openBottomSheetThroughFetchingWithSuggestionsApi, SUGGESTION_OCCASIONS } from '@/stores/suggestions';
import { EVENT_MAP } from '@/utils/analytics';

/**
 * Wrapped in act so that the renders caused by the store's change are done before the test looks
 * at the screen.
 */
const openSheet = (data: { type: string; [field: string]: unknown }) =>
  act(() => useGenericBottomSheetStore.getState().setBottomSheetEnable({ isEnable: true, data }));
const preview = (urlKey: string) => openSheet({ type: 'MINI_PRODUCT_PAGE_BOTTOMSHEET', urlKey, source: 'BYOK' });

test('a suggestion says "Added" only when the cart has taken it', async () => {
  const { standIn, until } = await mountApp();
  const product = { urlKey: 'onion-hair-oil' };
  // Not awaited: the test waits for the sheet's heading instead.
  void openBottomSheetThroughFetchingWithSuggestionsApi({ ...SUGGESTION_OCCASIONS.ADD_TO_CART, product });
  await until(() => screen.getByText('Added to cart'));
  await layOut();
  const sheet = within(screen.getByTestId('suggestionSheet'));
  async function addFirst() {
    await fireEvent.press(sheet.getAllByText('Add To Cart')[0]!);
    // No disabled button left means that the cart has finished, whether it took the product or
    // not, so the assertions that follow don't run too early.
    await until(() => expect(sheet.queryAllByRole('button', { disabled: true })).toEqual([]));
  }

  // Only one request fails, so the first press must leave the label alone and the second must
  // change it on exactly one card.
  standIn.faults.set({ path: '/portal/cart/V2', method: 'POST', kind: 'failing', times: 1 });
  await addFirst();
  expect(sheet.queryByText('Added')).toBeNull();
  await addFirst();
  expect(sheet.getAllByText('Added')).toHaveLength(1);
  expect(await propertiesOf(EVENT_MAP.ATC_BOTTOM_SHEET_SEEN)).toEqual([
    { Source: 'ATC BottomSheet', 'Product ID': 'onion-hair-oil' },
  ]);
});

// The first row stays on the product page and serves as the plain case; in the others the customer
// has moved on before the suggestions arrive. Of these, only the checkout address page keeps the
// sheet away.
test.each([
  ['ADD_TO_CART', 'ProductPage', true],
  ['ADD_TO_CART', 'Search', true],
  ['ADD_TO_CART', 'CheckoutAddressNew', false],
  ['BUY_NOW', 'Cart', true],
] as const)('late suggestions after %s open over %s: %s', async (occasion, page, isShown) => {
  const { standIn, pass, until } = await mountApp();
  const urlKey = 'onion-hair-oil';
  await act(async () => navigate('ProductPage', { urlKey }));
  standIn.faults.set({ path: '/portal/product/suggestions/*', kind: 'slow' });
  void openBottomSheetThroughFetchingWithSuggestionsApi({ ...SUGGESTION_OCCASIONS[occasion], product: { urlKey } });
  // The request must be on its way before the page changes, or the suggestions would not be late.
  await until(() => expect(standIn.requests.some(({ path }) => path.includes('/suggestions/'))).toBe(true));
  if (page !== 'ProductPage') await act(async () => navigate(page, {}));
  await pass(4000);
  expect(screen.queryAllByText('Added to cart')).toHaveLength(isShown ? 1 : 0);
});

test('a preview closes when another screen comes, and never closes the sheet that has replaced it', async () => {
  const { standIn, until } = await mountApp();
  const inPreview = (text: string) => until(() => within(screen.getByTestId('productPreview')).getAllByText(text));
  // A key with a path and a query in it must stay a single path segment: the slash is sent as %2F
  // and everything from the question mark on is dropped.
  await preview('../user?utm_source=mail');
  await until(() => expect(standIn.requests.at(-1)?.url).toMatch(/mini-pdp\/\.\.%2Fuser$/));
  await preview('onion-hair-oil');
  await inPreview('Onion Hair Oil');
  expect((await propertiesOf(EVENT_MAP.PRODUCT_INFO_CLICKED)).at(-1)).toMatchObject({
    'Product id': 'onion-hair-oil',
    'Cart Type': 'BYOK',
  });

  // Replaces the open preview through the same store. The preview's going away must not take the
  // new sheet with it.
  await openSheet({ type: 'REQUEST_PERMISSION', data: { REQUEST_PERMISSION_TITLE: 'Allow it' } });
  expect(screen.getByText('Allow it')).toBeVisible();

  await preview('onion-hair-oil');
  await inPreview('Onion Hair Oil');
  await act(() => navigate('ProductPage', { urlKey: 'onion-shampoo' }));
  await until(() => expect(screen.queryByTestId('productPreview')).toBeNull());
});

test('a preview that could not be loaded says so, and offers another try', async () => {
  const { standIn, until } = await mountApp();
  // Fails once only, so the second try gets the product.
  standIn.faults.set({ path: '/portal/page/ruro/mini-pdp/*', kind: 'failing', times: 1 });
  await preview('onion-hair-oil');
  const sheet = within(screen.getByTestId('productPreview'));
  await until(() => sheet.getByText('Something went wrong'));
  await fireEvent.press(sheet.getByText('Try again'));
  await until(() => expect(sheet.queryAllByText('Onion Hair Oil')).not.toEqual([]));
});
