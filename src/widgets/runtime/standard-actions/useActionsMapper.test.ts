import { useNavigation } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { onAddToCartV2 } from '@/stores/cart';

import { useActionsMapper } from './useActionsMapper';

jest.mock('@react-navigation/native');
jest.mock('@/platform/haptics');
jest.mock('@/stores/cart');

const navigate = jest.fn();
jest.mocked(useNavigation).mockReturnValue({ navigate });

test('a product goes into the cart, and the wish for it is recorded whatever becomes of it', async () => {
  jest.mocked(onAddToCartV2).mockResolvedValue(false);
  const { result } = await renderHook(useActionsMapper);
  const product = { sku: 'serum-50' };
  result.current.onAddToCart(product, 'Home');
  expect(onAddToCartV2).toHaveBeenCalledWith({ product });
  expect(await takeEvents()).toMatchObject([['Add To Cart Clicked', { 'SKU Code': 'serum-50', source: 'Home' }]]);
});

test('cards open the shop on their category, and articles by their address', async () => {
  const { result } = await renderHook(useActionsMapper);
  result.current.onCategoryCardClick('hair');
  expect(navigate).toHaveBeenLastCalledWith('Root', { screen: 'Shop', params: { category: 'hair' } });
  result.current.onReadMore('card 7', 'https://site.example/blog/oil');
  expect(navigate).toHaveBeenLastCalledWith('WebPage', { url: 'https://site.example/blog/oil' });
});
