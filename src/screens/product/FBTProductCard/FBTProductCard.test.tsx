import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PageEntry } from '@testing/pageEntry';
import { faultsWhenSpoilt } from '@testing/spoil';

import { useCartStore } from '@/stores/cart';
import { ScreenProvider } from '@/widgets/runtime';

import { FBTProductCard, FBTProductCardsContainer } from '.';

const COMB = {
  sku: 'comb',
  title: 'Comb',
  image: 'https://a.example/comb.png',
  isRX: true,
  rating: { rating: 4.5, count: 12 },
  pricing: { actualPrice: 199, discountedPrice: 149, discountText: '25% OFF' },
  ctaButtonText: 'Add',
};

test.each([
  [false, 'Row', 'Row'],
  [false, undefined, 'FBT'],
  [true, 'Row', 'Discontinued PDP'],
])('discontinued: %s, in the section "%s", a card reports "%s"', async (isDiscontinuedProduct, from, source) => {
  const actions = { onAddToCart: jest.fn(), onProductCardClick: jest.fn() };
  await render(
    <ScreenProvider value={{ context: { isDiscontinuedProduct }, actions }}>
      <PageEntry
        view={FBTProductCardsContainer}
        sectionData={{ from }}
        data={{ sliderData: [{}, { title: 'Without a SKU' }, COMB] }}
      />
    </ScreenProvider>,
  );
  const { ctaButtonText, ...product } = COMB;
  const once = [[{ ...product, category: 'hair', urlKey: '', types: {} }, source]];

  await act(() =>
    useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'comb', itemsBeingUpdated: ['comb'] }),
  );
  await fireEvent.press(screen.getByText(ctaButtonText));
  await act(() => useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'oil', itemsBeingUpdated: ['oil'] }));
  await fireEvent.press(screen.getByText('Add'));
  await fireEvent.press(screen.getByLabelText('Add to Cart: Without a SKU'));
  expect(actions.onAddToCart.mock.calls).toEqual(once);

  await fireEvent.press(screen.getByText('Comb'));
  expect(actions.onProductCardClick.mock.calls).toEqual(once);
});

test('a card bears whatever a page sends', async () => {
  expect(await faultsWhenSpoilt(<FBTProductCard {...COMB} reviewVideo="https://a.example/comb.mp4" />)).toEqual([]);
});
