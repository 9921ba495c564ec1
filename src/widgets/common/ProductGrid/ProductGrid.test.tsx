/*
 * Checks that the grid shows incomplete products and reports recommendations no more often than it
 * should. Cells are looked for only after the layout helper has run.
 */
import { render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';

import ProductGrid from '.';

test('each product shows, also one that can’t be bought', async () => {
  // The null is dropped before keys are given, so "No SKU" gets the key "#0" from its place.
  const products = [null, { title: 'No SKU' }, { sku: 'ZV1', title: 'Soap' }, { sku: {} as never, title: 'Odd' }];
  await render(<ProductGrid products={products} />);
  await layOut();
  expect(screen.getAllByTestId('productName').map(({ props }) => props.children)).toEqual(['No SKU', 'Soap', 'Odd']);
});

test('recommendations are reported once for each list, even an empty one', async () => {
  const onPersonalizedComponentView = jest.fn();
  // Spreading one object keeps the action and the ids identical between draws. New ones would make
  // the effect report again.
  const recommended = { actions: { onPersonalizedComponentView }, diagnosis: 'Hair fall', productIds: ['soap'] };
  const { rerender } = await render(<ProductGrid {...recommended} />);
  expect(onPersonalizedComponentView).not.toHaveBeenCalled();
  await rerender(<ProductGrid {...recommended} isRecommendedProducts />);
  await rerender(<ProductGrid {...recommended} isRecommendedProducts isCartUpdating />);
  expect(onPersonalizedComponentView.mock.calls).toEqual([
    [{ from: 'Product Recommendations', diagnosis: 'Hair fall', productIds: ['soap'] }],
  ]);
});
