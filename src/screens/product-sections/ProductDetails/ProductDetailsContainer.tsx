import { createContainer } from '@/shared/product/createContainer';

import { ProductDetails } from './ProductDetails';
import { productDetails } from './shape';

export const ProductDetailsContainer = createContainer(
  { identifier: 'PRODUCT_DETAILS', data: productDetails, shows: ({ data }) => data.productDetails.length > 0 },
  ({ data }) => <ProductDetails data={data.productDetails} />,
);
