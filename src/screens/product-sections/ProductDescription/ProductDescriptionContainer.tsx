/*
 * Wraps ProductDescription as a widget whose props follow the productDescription shape.
 */
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { ProductDescription } from './ProductDescription';
import { productDescription } from './shape';

/**
 * Description can be used above its definition because function declarations are hoisted.
 */
export const ProductDescriptionContainer = behindShape(productDescription, Description);

type Props = WidgetProps<typeof productDescription, IProductPageActions, IProductPageContext>;

/**
 * The widget's fields arrive as flat props; what is left after dynamicState and actions is
 * gathered back into data.
 */
function Description({ dynamicState, actions, ...data }: Props) {
  return <ProductDescription data={data} dynamicState={dynamicState} actions={actions} />;
}

Description.context = ['product', 'showProductPricing'];
Description.actions = ['onRatingClick', 'handleScrollToASection'];
