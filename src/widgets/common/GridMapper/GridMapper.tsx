/*
 * Picks the grid for a list by its `GridItem`: categories or products, and nothing for another
 * name. Each kind has a component of its own, so that its hooks run behind the switch without
 * breaking React's rule against conditional hooks.
 */
import { useAppConfig } from '@/config/appConfig';

import { useDeclared } from '../../runtime/useDeclared';
import CategoryCardsGrid, { CategoryCard, type ICategoryCardsGridProps } from '../CategoryCardsGrid';
import ProductGrid, { type IProductGridProps, useCartProgress } from '../ProductGrid';

interface ICategoriesProps {
  GridItem: 'CATEGORY_CARD';
  data?: ICategoryCardsGridProps['categoryList'];
}

/**
 * Leaves out the props that `Products` fills in itself; `data` takes the place of `products`.
 */
interface IProductsProps extends Omit<IProductGridProps, 'products' | 'isCartUpdating' | 'updatingItemId' | 'actions'> {
  GridItem: 'PRODUCT_CARD';
  data?: IProductGridProps['products'];
}

/** `GridItem` names the cards that the entries of `data` are shown as. */
export type IGridMapperProps = ICategoriesProps | IProductsProps;

function Categories({ data }: ICategoriesProps) {
  const { actions } = useDeclared(CategoryCard);
  return <CategoryCardsGrid categoryList={data} actions={actions} />;
}

function Products({ data, dynamicState: place, ...grid }: IProductsProps) {
  const { actions, dynamicState } = useDeclared(ProductGrid, place);
  const productCardConfig = useAppConfig()?.productCardConfig;
  // The order counts: what stands after `grid` wins over fields of the same name in it, and
  // `productCardConfig` likewise wins over one in `dynamicState`.
  return (
    <ProductGrid
      {...grid}
      {...useCartProgress()}
      products={data}
      actions={actions}
      dynamicState={{ ...dynamicState, productCardConfig }}
    />
  );
}

/** A list of a page as a grid of cards. */
export function GridMapper(props: IGridMapperProps) {
  switch (props.GridItem) {
    case 'CATEGORY_CARD':
      return <Categories {...props} />;
    case 'PRODUCT_CARD':
      return <Products {...props} />;
    default:
      return null;
  }
}

GridMapper.nameInLog = 'GRID_MAPPER';
// Lists the actions of both kinds, since only the props of a render tell which one is shown.
GridMapper.actions = [...ProductGrid.actions, ...CategoryCard.actions];
GridMapper.context = ProductGrid.context;
