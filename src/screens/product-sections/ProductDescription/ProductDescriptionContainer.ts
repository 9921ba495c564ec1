/*
 * Binds ProductDescription to the identifier PRODUCT_DESCRIPTION, with the shape of its data and
 * the context fields and actions it takes.
 */
import { createContainer } from '@/shared/product/createContainer';

import { ProductDescription } from './ProductDescription';
import { productDescription } from './shape';

export const ProductDescriptionContainer = createContainer(
  {
    identifier: 'PRODUCT_DESCRIPTION',
    data: productDescription,
    context: ['product', 'showProductPricing'],
    actions: ['onRatingClick', 'handleScrollToASection'],
  },
  ProductDescription,
);
