import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { createStandIn } from '@testing/standIn';

import { useCartStore } from '@/stores/cart';

import RecommendedProductsWidget, { type IRecommendedProductsWidgetProps } from '.';

const mockOpenProduct = jest.fn();
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({ onProductCardClick: mockOpenProduct }) }));
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const standIn = createStandIn();
let letCartAnswer: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  standIn.requests.length = 0;
  const { promise: pause, resolve } = Promise.withResolvers<void>();
  letCartAnswer = resolve;
  connectCore({
    clientDomain: 'http://stand.in/portal/',
    fetch: (...request) => pause.then(() => standIn.fetch(...request)),
  });
});

/** What the cart was asked for, once it has answered. */
async function finishAdding() {
  letCartAnswer();
  await waitFor(() => expect(useCartStore.getState().isCartUpdating).toBe(false));
  return standIn.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
}
const ONE_OIL = [{ cartItems: [{ action: 'add', qty: 1, sku: 'ZV1' }] }];

const oil = {
  sku: 'ZV1',
  urlKey: 'oil',
  title: 'Hair Oil',
  ctaButtonText: 'Buy',
  pricing: { actualPrice: 449, discountedPrice: 379 },
};
const items = [oil, null, { sku: 'ZV2', title: 'Comb' }];
const recommendation = { Type: 'Reco Carousel', Diagnosis: 'Hair fall', Page: 'Shop' };
const widget = (data: NonNullable<IRecommendedProductsWidgetProps['widgetData']>['data']) =>
  render(<RecommendedProductsWidget widgetData={{ data: { diagnosis: 'Hair fall', ...data } }} />);

test('an added product is reported with the recommendation, and stays on the page', async () => {
  await widget({ carousel: { items } });
  expect(await takeEvents()).toEqual([['Recommendations Viewed', { ...recommendation, 'Product Ids': ['oil', ''] }]]);

  await fireEvent.press(screen.getByText('Buy'));
  const source = 'Reco Carousel';
  expect(await takeEvents()).toMatchObject([
    ['Personalized Carousel Add To Cart', {}],
    ['Add To Cart Clicked', { 'SKU Code': 'ZV1', source }],
  ]);
  expect(await finishAdding()).toEqual(ONE_OIL);
  expect([mockNavigate, mockOpenProduct].flatMap((open) => open.mock.calls)).toEqual([]);

  await fireEvent.press(screen.getByText('Hair Oil'));
  expect(mockOpenProduct).toHaveBeenCalledWith(oil, source);
});

test('a product that is bought at once opens the cart, unless it has no SKU', async () => {
  const bare = { urlKey: 'gift', ctaButtonText: 'Get' };
  await widget({ carousel: { items: [...items, bare] }, isBuyNow: true, from: 'Report' });
  expect(await takeEvents()).toMatchObject([['Recommendations Viewed', { 'Product Ids': ['oil', '', 'gift'] }]]);
  await fireEvent.press(screen.getByText('Get'));
  expect(await takeEvents()).toEqual([]);
  await fireEvent.press(screen.getByText('Buy'));
  expect(mockNavigate.mock.calls).toEqual([['Cart', { analyticsSource: 'Report', isBuyTriggered: true }]]);
  expect(await finishAdding()).toEqual(ONE_OIL);
});

test('a double tap buys one, and another product follows it', async () => {
  await widget({ carousel: { items: [oil, { sku: 'ZV2', ctaButtonText: 'Add' }] }, isBuyNow: true });
  for (const name of ['Buy', 'Buy', 'Add']) await fireEvent.press(screen.getByRole('button', { name }));
  expect(mockNavigate).toHaveBeenCalledTimes(2);
  expect(mockOpenProduct).not.toHaveBeenCalled();
  expect(await finishAdding()).toEqual([...ONE_OIL, { cartItems: [{ action: 'add', qty: 1, sku: 'ZV2' }] }]);
});

test.each([
  [{}, false],
  [{ carousel: { items: [] } }, true],
])('a recommendation of %j is reported, though it holds no product', async (data, hasFrame) => {
  await widget(data);
  expect(screen.toJSON() !== null).toBe(hasFrame);
  expect(await takeEvents()).toEqual([['Recommendations Viewed', { ...recommendation, 'Product Ids': [] }]]);
});
