import { fireEvent, render, screen } from '@testing-library/react-native';

import { onAddToCartV2 } from '@/stores/cart';
import { analytics } from '@/utils/analytics';

import RecommendedProductsWidget, { type IRecommendedProductsWidgetProps } from '.';

jest.mock('@/stores/cart');
const mockOpenProduct = jest.fn();
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({ onProductCardClick: mockOpenProduct }) }));
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
const trigger = jest.spyOn(analytics, 'trigger').mockImplementation();

beforeEach(() => jest.clearAllMocks());

const oil = {
  sku: 'ZV1',
  urlKey: 'oil',
  title: 'Hair Oil',
  ctaButtonText: 'Buy',
  pricing: { actualPrice: 449, discountedPrice: 379 },
};
const items = [oil, null, { sku: 'ZV2', title: 'Comb' }];
const recommendation = { diagnosis: 'Hair fall', productIds: ['oil', ''], page: 'Shop' };
const widget = (data: NonNullable<IRecommendedProductsWidgetProps['widgetData']>['data']) =>
  render(<RecommendedProductsWidget widgetData={{ data: { diagnosis: 'Hair fall', ...data } }} />);

test('an added product is reported with the recommendation, and stays on the page', async () => {
  await widget({ carousel: { items } });
  expect(trigger.mock.calls).toEqual([['Recommendations Viewed', { ...recommendation, type: 'Reco Carousel' }]]);
  trigger.mockClear();

  await fireEvent.press(screen.getByText('Buy'));
  const source = 'Reco Carousel';
  expect(trigger.mock.calls).toEqual([
    [
      'Personalized Carousel Add To Cart',
      { ...recommendation, atcProduct: oil, actualPrice: 449, discountedPrice: '', source },
    ],
    ['Add To Cart Clicked', { product: oil, source }],
  ]);
  expect(onAddToCartV2).toHaveBeenCalledWith({ product: oil });
  expect([mockNavigate, mockOpenProduct].flatMap((open) => open.mock.calls)).toEqual([]);

  await fireEvent.press(screen.getByText('Hair Oil'));
  expect(mockOpenProduct).toHaveBeenCalledWith(oil, source);
});

test('a product that is bought at once opens the cart', async () => {
  await widget({ carousel: { items }, isBuyNow: true, from: 'Report' });
  await fireEvent.press(screen.getByText('Buy'));
  expect(mockNavigate.mock.calls).toEqual([['Cart', { analyticsSource: 'Report', isBuyTriggered: true }]]);
});

test('a recommendation without products is reported, but leaves no gap', async () => {
  await widget({});
  expect(screen.toJSON()).toBeNull();
  expect(trigger.mock.calls).toEqual([
    ['Recommendations Viewed', { ...recommendation, productIds: [], type: 'Reco Carousel' }],
  ]);
});
