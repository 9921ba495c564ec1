/*
 * Draws a short list of products among a tab's other widgets, without scrolling by itself. The
 * wrapper reads the server's data through `productGrid`, gets the card handlers for the page and
 * puts the heading above. `ProductList` reports the recommendations and lays the cards out in
 * cells.
 */
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ProductCardWithWrapper } from '@/widgets/common/ProductCard';
import { generateGridRowStyles, type IProductGridActions, useCartProgress } from '@/widgets/common/ProductGrid';
import WidgetLayout from '@/widgets/frames/WidgetLayout';
import type { IWidgetContainerProps } from '@/widgets/types';

import {
  type IListedProduct,
  type IProductGrid,
  type IRecommendations,
  keyOfProduct,
  productGrid,
  useCardActions,
  useRecommendationsReport,
} from './productGrid';

/**
 * The fields inherited from `IRecommendations` are what remains in `list` after the named props
 * are taken out, and they go to the report.
 */
interface IProductListProps extends IRecommendations, ReturnType<typeof useCartProgress> {
  products: readonly IListedProduct[];
  config?: IProductGrid['config'];
  actions: IProductGridActions;
}

export function ProductList({ products, config, actions, isCartUpdating, updatingItemId, ...list }: IProductListProps) {
  const { gridWrapper } = useThemedStyleSheet(generateGridRowStyles, { screen: 'SHOP' });
  const styles = useThemedStyleSheet(generateStyles);
  // Stands before the return for an empty list because a hook must run in each render, so it is
  // called without products too.
  useRecommendationsReport(list, actions);
  if (products.length === 0) return null;
  // The same for each card. The product is spread after it and wins where both have a field.
  const forAll = { isCartUpdating, updatingItemId, actions, config, from: list.from };
  return (
    <View style={gridWrapper}>
      {products.map((product, index) => (
        <View key={keyOfProduct(product, index)} style={styles.cell}>
          <ProductCardWithWrapper {...forAll} index={index} {...product} />
        </View>
      ))}
    </View>
  );
}

ProductList.actions = ['onPersonalizedComponentView'];
ProductList.context = ['index'];

/** A few products among a tab's widgets. */
export function ProductListWrapper({ widgetData }: IWidgetContainerProps) {
  // Missing data is read as an empty object, and the `!` relies on `productGrid` giving a result
  // for that. `data` must come out as a list, since `ProductList` reads its length.
  const { layout, header, data, page, ...list } = productGrid(widgetData ?? {})!;
  // `page` is taken out for the handlers and isn't passed on to the list. The heading below is
  // drawn even if there are no products.
  const actions = useCardActions(page);
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <ProductList {...list} {...useCartProgress()} products={data} actions={actions} />
    </WidgetLayout>
  );
}

/**
 * Two cells take 97.6% of the width and leave 2.4% between them; a third doesn't fit in the same
 * row.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ cell: { width: '48.8%', marginBottom: SIZE[1] } });
