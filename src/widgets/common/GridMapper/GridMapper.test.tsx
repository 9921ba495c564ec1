import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';

import { useCartStore } from '@/stores/cart';

import GridMapper from '.';

test('categories open the shop on themselves', async () => {
  const onCategoryCardClick = jest.fn();
  const data = [null, { category: 'skin' }, { category: 'hair', image: 'https://images.example.com/hair.png' }];
  await render(<GridMapper GridItem="CATEGORY_CARD" data={data} actions={{ onCategoryCardClick }} />);
  expect(screen.queryByTestId('skinCard')).toBeNull();
  await fireEvent.press(screen.getByTestId('hairCard'));
  expect(onCategoryCardClick.mock.calls).toEqual([['hair']]);
});

test('a product’s card tells that the cart takes it in', async () => {
  await render(<GridMapper GridItem="PRODUCT_CARD" data={[{ sku: 'ZV1' }, { sku: 'ZV2' }]} />);
  await layOut();
  expect(screen.getAllByText('Add To Cart')).toHaveLength(2);
  await act(() => useCartStore.getState().setCartItemLoading('ZV2'));
  expect(screen.getAllByText('Add To Cart')).toHaveLength(1);
});

test.each(['NOBODY', undefined])('for a grid of %s there is nothing', async (GridItem) => {
  await render(<GridMapper GridItem={GridItem as never} data={[{ sku: 'ZV1' }]} />);
  expect(screen.toJSON()).toBeNull();
});
