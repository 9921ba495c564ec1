import { useAppConfig } from '@/config/appConfig';

import CategoryCardsGrid, { type ICategoryCardsGridProps } from '../CategoryCardsGrid';
import ProductGrid, { type IProductGridProps, useCartProgress } from '../ProductGrid';

interface ICategoriesProps {
  GridItem: 'CATEGORY_CARD';
  data?: ICategoryCardsGridProps['categoryList'];
  actions?: ICategoryCardsGridProps['actions'];
}

interface IProductsProps extends Omit<IProductGridProps, 'products' | 'isCartUpdating' | 'updatingItemId'> {
  GridItem: 'PRODUCT_CARD';
  data?: IProductGridProps['products'];
}

/** `GridItem` names the cards that the entries of `data` are shown as. */
export type IGridMapperProps = ICategoriesProps | IProductsProps;

function Products({ data, dynamicState, ...grid }: IProductsProps) {
  const productCardConfig = useAppConfig()?.productCardConfig;
  return (
    <ProductGrid
      {...grid}
      {...useCartProgress()}
      products={data}
      dynamicState={{ ...dynamicState, productCardConfig }}
    />
  );
}

/** A list of a page as a grid of cards. */
export function GridMapper(props: IGridMapperProps) {
  switch (props.GridItem) {
    case 'CATEGORY_CARD':
      return <CategoryCardsGrid categoryList={props.data} actions={props.actions} />;
    case 'PRODUCT_CARD':
      return <Products {...props} />;
    default:
      return null;
  }
}

// What the cards take of the page.
GridMapper.actions = ['onAddToCart', 'onProductCardClick', 'onCategoryCardClick', 'onPersonalizedComponentView'];
GridMapper.context = ['index', 'productCardConfig'];
