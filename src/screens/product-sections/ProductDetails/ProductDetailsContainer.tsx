/*
 * Passes the list in the shaped widget data on to ProductDetails as its data prop.
 */
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { ProductDetails } from './ProductDetails';
import { productDetails } from './shape';

export const ProductDetailsContainer = behindShape(productDetails, (props: WidgetProps<typeof productDetails>) => (
  <ProductDetails data={props.productDetails} />
));
