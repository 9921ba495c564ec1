import { fireEvent, render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { layOut } from '@testing/layOut';

import { onAddToCartV2 } from '@/stores/cart';

import ProductGridWidget from '.';

jest.mock('@/stores/cart/cartOperations');
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({ onProductCardClick: jest.fn() }) }));

test('what is recommended and added is reported', async () => {
  const data = [{ sku: 'ZV1', title: 'Soap' }];
  const widgetData = { data, from: 'For you', diagnosis: 'Acne', productIds: ['soap'], isRecommendedProducts: true };
  await render(<ProductGridWidget widgetData={widgetData} />);
  await layOut();
  expect(await takeEvents()).toEqual([
    ['Recommendations Viewed', { Type: 'For you', Diagnosis: 'Acne', 'Product Ids': ['soap'], Page: 'Shop' }],
  ]);

  await fireEvent.press(screen.getByText('Add to Cart'));
  const product = expect.objectContaining({ sku: 'ZV1' });
  expect(onAddToCartV2).toHaveBeenCalledWith({ product });
  expect((await takeEvents()).at(-1)).toMatchObject(['Add To Cart Clicked', { 'SKU Code': 'ZV1', source: 'HomePage' }]);
});

test('without products there is no lone title', async () => {
  await render(<ProductGridWidget widgetData={{ header: { title: { text: 'Most loved' } }, data: [null] }} />);
  expect(screen.queryByText('Most loved')).toBeNull();
});
