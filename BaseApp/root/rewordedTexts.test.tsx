/*
 * Renders the product page's bottom button and a product card under a localisation context whose
 * cart label differs from the built-in one. Each has to show the label from the context, so a
 * component that reads the constant directly fails.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { CONSTANTS } from '@/config/texts';
import { LocalisationContext } from '@/lumo/src/localisation';
import { BottomButton } from '@/screens/product/buying';
import { FBTProductCard } from '@/screens/product/FBTProductCard';

jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({}), useGoBack: () => jest.fn() }));

/**
 * The later key wins over the spread, so all other texts stay as they are.
 */
const TEXTS = { ...CONSTANTS, PRODUCT_ADD_CART_LABEL: 'Into the bag' };
const OIL = { sku: 'oil', urlKey: 'oil', title: 'Oil', name: 'Oil', outOfStock: false };

test.each<[string, () => ReactElement]>([
  ['the product’s page', () => <BottomButton dynamicState={{ product: OIL }} packCard={{ product: OIL }} />],
  ['what is often bought with it', () => <FBTProductCard {...OIL} />],
])('the back end’s word for adding to the cart stands on %s', async (_, view) => {
  await render(<LocalisationContext value={TEXTS}>{view()}</LocalisationContext>);
  expect(screen.getByRole('button', { name: /^Into the bag/ })).toBeOnTheScreen();
});
