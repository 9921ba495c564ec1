/*
 * Shows the products of a shop tab as a scrolling grid whose number of columns follows the width
 * of the window. The tab's header scrolls along as the top of the list, and `ProductPageAhead`
 * sits in its footer. Values that are the same for all cards are gathered once and joined with
 * each product as its card is drawn.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { getColumnFromBreakPoints, sideMargin } from '@/lumo/src/components/common/ResponsiveContainer';
import { ResponsiveGridPage } from '@/lumo/src/components/common/ResponsiveGrid';
import { useTheme } from '@/lumo/src/theme';
import { type IProductCardActions, ProductCardWithWrapper } from '@/widgets/common/ProductCard';
import { CATALOGUE_GRID, useCartProgress } from '@/widgets/common/ProductGrid';

import { ProductPageAhead } from '../ProductPageAhead';
import { type IProductGrid, keyOfProduct } from './productGrid';

/**
 * Counted in cards and turned into rows below: two columns make 2 rows, and three also make 2,
 * since 4 / 3 is rounded up.
 */
const CARDS_AT_ONCE = 4;

interface IListingProps {
  grid: IProductGrid;
  actions: IProductCardActions;
  /** Scrolls above the products. */
  header: ReactElement;
}

/** A tab's products, in as many columns as suit the window. */
export function Listing({ grid: { data, from, config }, actions, header }: IListingProps) {
  const theme = useTheme();
  const { DIMENSION, DLS } = theme;
  const columns = getColumnFromBreakPoints(CATALOGUE_GRID.column, DIMENSION.window.width);
  // The hook runs once here for the whole grid, not in each card. An item's own fields are spread
  // after these, so a product that brings a field of the same name overrides the shared value.
  const forAll = { ...useCartProgress(), from, config, outOfStockProduct: config?.outOfStockProduct, actions };
  // The footer has a fixed height, so the end of the list keeps its room whatever
  // `ProductPageAhead` draws.
  return (
    <ResponsiveGridPage
      pageMargin={sideMargin(theme)}
      gridConfig={CATALOGUE_GRID}
      animate={config?.animate}
      data={data}
      keyExtractor={keyOfProduct}
      // The list counts rows, and a row of cards is costly: few at a time keep a scroll smooth.
      initialNumToRender={Math.ceil(CARDS_AT_ONCE / columns)}
      maxToRenderPerBatch={2}
      windowSize={7}
      renderItem={({ item, index }) => <ProductCardWithWrapper {...forAll} index={index} {...item} />}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      ListFooterComponent={
        <View style={{ height: DLS.SIZE[18.75] }}>
          <ProductPageAhead />
        </View>
      }
    />
  );
}
