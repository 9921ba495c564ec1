/*
 * Renders four views that offer a product and expects in each a button that begins with the
 * brand's label. The label is replaced by a wording made up for the test, so a view with a fixed
 * text of its own would fail.
 */
import { render, screen } from '@testing-library/react-native';
import { layOut } from '@testing/layOut';
import type { ReactElement } from 'react';

import { BottomButton } from '@/screens/product/buying';
import { FBTProductCard } from '@/screens/product/FBTProductCard';
import { gridData, ProductCardGridContainer } from '@/screens/shop/grid';
import { InfiniteHits } from '@/screens/shop/search/InfiniteHits';

// `TEXTS` is replaced as a whole and holds just this label; the other constants stay real.
jest.mock('@/config/brand-constants', () => {
  const { GLOBAL_CONSTANT } = jest.requireActual('@/config/brand-constants');
  return { GLOBAL_CONSTANT: { ...GLOBAL_CONSTANT, TEXTS: { PRODUCT_ADD_CART_LABEL: 'Into the bag' } } };
});
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({}), useGoBack: () => jest.fn() }));

const OIL = { sku: 'oil', urlKey: 'oil', title: 'Oil', name: 'Oil', outOfStock: false };
/**
 * The same product as `OIL`, under the field names of a search hit.
 */
const HIT = { prod_id: 'oil', prod_sku: 'oil', prod_name: 'Oil', __position: 1 };

test.each<[string, () => ReactElement]>([
  ['the product’s page', () => <BottomButton dynamicState={{ product: OIL }} packCard={{ product: OIL }} />],
  ['what is often bought with it', () => <FBTProductCard {...OIL} />],
  [
    'the shop’s grid',
    () => <ProductCardGridContainer sections={[{ key: 'grid', ...gridData({ products: [OIL] }) }]} />,
  ],
  ['the search', () => <InfiniteHits hits={[HIT]} />],
])('the brand’s own word for adding to the cart stands on %s', async (_, view) => {
  await render(view());
  await layOut();
  // The pattern is tied to the start only, so more words may follow the label.
  expect(screen.getByRole('button', { name: /^Into the bag/ })).toBeOnTheScreen();
});
