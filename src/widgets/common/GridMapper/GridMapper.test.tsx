/*
 * Checks that each kind of card reaches the actions of the page, which `onPage` supplies through a
 * `ScreenProvider`. The later tests render the grid without a provider, to see how it follows the
 * cart's store and what it does with a name it does not know.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';

import { useCartStore } from '@/stores/cart';

import GridMapper, { type IGridMapperProps } from '.';
import { ScreenProvider } from '../../runtime';
import type { PageActions } from '../../types';

const onPage = (grid: IGridMapperProps, actions: PageActions) =>
  render(
    <ScreenProvider value={{ actions, context: {} }}>
      <GridMapper {...grid} />
    </ScreenProvider>,
  );

test('categories open the shop on themselves', async () => {
  const onCategoryCardClick = jest.fn();
  // The null entry must be passed over: two tiles remain, and they report their categories in the
  // order of the data.
  const data = [null, { category: 'hair', image: 'https://images.example.com/hair.png' }, { category: 'skin' }];
  await onPage({ GridItem: 'CATEGORY_CARD', data }, { onCategoryCardClick });
  for (const tile of screen.getAllByRole('button')) await fireEvent.press(tile);
  expect(onCategoryCardClick.mock.calls).toEqual([['hair'], ['skin']]);
});

test('products are reported, opened and added by the page', async () => {
  const actions = { onPersonalizedComponentView: jest.fn(), onProductCardClick: jest.fn(), onAddToCart: jest.fn() };
  await onPage(
    { GridItem: 'PRODUCT_CARD', data: [{ sku: 'ZV1', title: 'Oil' }], isRecommendedProducts: true },
    actions,
  );
  await layOut();
  await fireEvent.press(screen.getByText('Oil'));
  await fireEvent.press(screen.getByText('Add To Cart'));
  // Each action must come exactly once, so a press on 'Add To Cart' must not count as a press on
  // the card too.
  for (const action of Object.values(actions)) expect(action).toHaveBeenCalledTimes(1);
});

test('a product’s card tells that the cart takes it in', async () => {
  await render(<GridMapper GridItem="PRODUCT_CARD" data={[{ sku: 'ZV1' }, { sku: 'ZV2' }]} />);
  await layOut();
  expect(screen.getAllByText('Add To Cart')).toHaveLength(2);
  // The store changes outside React, so `act` lets the grid redraw before the labels are counted
  // again. One of two products is being updated, which leaves one label.
  await act(() => useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'ZV2', itemsBeingUpdated: ['ZV2'] }));
  expect(screen.getAllByText('Add To Cart')).toHaveLength(1);
});

test.each(['NOBODY', undefined])('for a grid of %s there is nothing', async (GridItem) => {
  await render(<GridMapper GridItem={GridItem as never} data={[{ sku: 'ZV1' }]} />);
  expect(screen.toJSON()).toBeNull();
});
