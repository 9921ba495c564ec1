import { fireEvent, render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';

import { onAddToCartV2 } from '@/stores/cart';
import { analytics } from '@/utils/analytics';

import ProductGridWidget from '.';

jest.mock('@/stores/cart/cartOperations');
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({ onProductCardClick: jest.fn() }) }));
const trigger = jest.spyOn(analytics, 'trigger').mockImplementation();

test('what is recommended and added is reported', async () => {
  const data = [{ sku: 'ZV1', title: 'Soap' }];
  const widgetData = { data, from: 'For you', diagnosis: 'Acne', productIds: ['soap'], isRecommendedProducts: true };
  await render(<ProductGridWidget widgetData={widgetData} />);
  await layOut();
  expect(trigger.mock.calls).toEqual([
    ['Recommendations Viewed', { type: 'For you', diagnosis: 'Acne', productIds: ['soap'], page: 'Shop' }],
  ]);

  await fireEvent.press(screen.getByText('Add To Cart'));
  const product = expect.objectContaining({ sku: 'ZV1' });
  expect(onAddToCartV2).toHaveBeenCalledWith({ product });
  expect(trigger).toHaveBeenLastCalledWith('Add To Cart Clicked', { product, source: 'HomePage' });
});

test('without products there is no lone title', async () => {
  await render(<ProductGridWidget widgetData={{ header: { title: { text: 'Most loved' } }, data: [null] }} />);
  expect(screen.queryByText('Most loved')).toBeNull();
});
