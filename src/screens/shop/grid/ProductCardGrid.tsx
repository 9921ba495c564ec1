import { memo, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { getColumnFromBreakPoints } from '@/lumo/src/components/common/ResponsiveContainer';
import ResponsiveGrid from '@/lumo/src/components/common/ResponsiveGrid';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { usePDPConfig } from '@/stores/app-utilities';

import { ProductPageAhead } from '../ProductPageAhead';
import { type ICardSettings, type IProductCardActions, ProductCard } from './ProductCard';
import type { IGridData, IGridProduct } from './shape';

const GRID = {
  column: { 320: 2, 360: 2, 492: 2, 576: 2, 768: 3, 1024: 4 },
  gap: { 320: 0, 360: 0, 492: 0, 576: 0, 768: 0, 1024: 0 },
};
const PAGE_SIZE = 10;
/** Milliseconds between nearing the end and drawing more. */
const PAGE_PAUSE = 100;

interface ICardsState {
  source?: string;
  isCartUpdating?: boolean;
  updatingItemId?: string;
}

interface IProductCardGridProps {
  state: IGridData & ICardsState;
  actions?: IProductCardActions;
}

/** Draws its products ten at a time. That takes a `FlatList` around it: in a plain scroll view it is always at its end. */
export function ProductCardGrid({ state: { products = [], animate, ...cards }, actions }: IProductCardGridProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const columns = getColumnFromBreakPoints(GRID.column, useTheme().DIMENSION.window.width);
  const productCardConfig = useAppConfig()?.productCardConfig;
  const outOfStockProduct = usePDPConfig()?.outOfStockProduct;
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  const [isPageLoading, setIsPageLoading] = useState(false);
  useEffect(() => {
    if (!isPageLoading) return undefined;
    const timer = setTimeout(() => {
      setShownCount((count) => count + PAGE_SIZE);
      setIsPageLoading(false);
    }, PAGE_PAUSE);
    return () => clearTimeout(timer);
  }, [isPageLoading]);

  if (products.length === 0) return null;
  return (
    <>
      <ResponsiveGrid.ResponsiveGridContainer margin={0}>
        <ResponsiveGrid
          gridConfig={GRID}
          animate={animate}
          data={products.slice(0, shownCount)}
          keyExtractor={({ sku }) => sku}
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.7}
          onEndReached={() => shownCount < products.length && setIsPageLoading(true)}
          renderItem={({ item, index }) => (
            <Cell
              {...cards}
              productCardConfig={productCardConfig}
              outOfStockProduct={outOfStockProduct}
              product={item}
              endsRow={(index + 1) % columns === 0}
              actions={actions}
            />
          )}
          ListFooterComponent={ProductPageAhead}
          testID="productCardGrid"
        />
      </ResponsiveGrid.ResponsiveGridContainer>
      {isPageLoading && (
        <ActivityIndicator aria-label="Loading" size="large" color="#999" style={styles.loader} testID="moreProducts" />
      )}
    </>
  );
}

interface ICellProps extends ICardsState, ICardSettings {
  product: IGridProduct;
  endsRow: boolean;
  actions?: IProductCardActions;
}

/** The list draws all its rows again with each new page; the cards that it had stay as they are. */
const Cell = memo(function Cell({
  product,
  endsRow,
  source,
  productCardConfig,
  outOfStockProduct,
  ...card
}: ICellProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.cell, !endsRow && styles.innerCell]}>
      <ProductCard {...card} state={{ ...product, source, productCardConfig, outOfStockProduct }} />
    </View>
  );
});

const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    cell: { flexGrow: 1, borderBottomWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    innerCell: { borderRightWidth: STROKE[2] },
    loader: { marginVertical: SIZE[2] },
  });
