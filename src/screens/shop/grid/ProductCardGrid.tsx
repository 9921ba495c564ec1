/*
 * Lays out sections of products, and other views between them, as rows of a single scrolling list.
 * Sections are flattened into rows according to the window's width and the number of products
 * shown so far. Nearing the end starts a short pause with a loader, after which that number grows
 * and the rows are worked out anew. Each row has its own error boundary, and the cells are
 * memoised so that a new page needn't redraw the earlier cards.
 */
import { chunk } from 'es-toolkit';
import { memo, type ReactElement, type Ref, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import { getColumnFromBreakPoints } from '@/lumo/src/components/common/ResponsiveContainer';
import { glideToLayout } from '@/lumo/src/components/common/ResponsiveGrid';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { ProductPageAhead } from '../ProductPageAhead';
import { type ICardSettings, type IProductCardActions, ProductCard } from './ProductCard';
import type { IGridData, IGridProduct } from './shape';

/**
 * Window widths and their numbers of columns. A cell's width follows from the number, such as 25%
 * for 4.
 */
const COLUMNS = { 320: 2, 360: 2, 492: 2, 576: 2, 768: 3, 1024: 4 };
/**
 * Both the first portion and each later step.
 */
const PAGE_SIZE = 10;
/** Milliseconds between nearing the end and drawing more. */
const PAGE_PAUSE = 100;

/** Products, or something else that the page has between them. */
export interface IGridSection extends IGridData {
  /**
   * Must be unique among the sections, as row keys are built from it: "grid" gives "grid-0",
   * "grid-1" and so on.
   */
  key: string;
  /**
   * Takes the place of the section's products, which aren't drawn if both are given.
   */
  view?: ReactElement;
}

interface IGridRow {
  key: string;
  view?: ReactElement;
  products?: readonly IGridProduct[];
  isFirst?: boolean;
}

export interface IProductCardGridProps extends Pick<FlatListProps<IGridRow>, 'contentContainerStyle' | 'style'> {
  ref?: Ref<FlatList>;
  sections: readonly IGridSection[];
  /**
   * What is the same for all cards; the grid itself fills in the three omitted props for each
   * cell.
   */
  forCards: Omit<ICellProps, 'product' | 'columns' | 'endsRow'>;
}

/**
 * The limit applies to each section by itself. With 25 products, 10 shown and 3 columns, a section
 * gives rows of 3, 3, 3 and 1. A section with neither view nor products gives no row.
 */
const rowsOf = (sections: readonly IGridSection[], columns: number, shownCount: number): IGridRow[] =>
  sections.flatMap(({ key, view, products = [] }): IGridRow[] =>
    view
      ? [{ key, view }]
      : chunk(products.slice(0, shownCount), columns).map((row, at) => ({
          key: `${key}-${at}`,
          products: row,
          isFirst: at === 0,
        })),
  );

/** Shows more of each section's products, ten at a time. */
function usePages(sections: readonly IGridSection[]) {
  // One count serves all sections, and it carries over when they change.
  const [shownCount, setShownCount] = useState(PAGE_SIZE);
  const [isPageLoading, setIsPageLoading] = useState(false);
  useEffect(() => {
    if (!isPageLoading) return undefined;
    const timer = setTimeout(() => {
      setShownCount((count) => count + PAGE_SIZE);
      setIsPageLoading(false);
    }, PAGE_PAUSE);
    // Stops the timer if the grid goes away during the pause.
    return () => clearTimeout(timer);
  }, [isPageLoading]);
  // Exactly ten products are no reason for a second page: the length must exceed the count.
  const hasMore = sections.some(({ products = [] }) => products.length > shownCount);
  // Setting true again during the pause changes nothing, so repeated signals from the list load
  // one page, not several.
  return { shownCount, hasMore, isPageLoading, showMore: () => hasMore && setIsPageLoading(true) };
}

/** A column that scrolls. Its products are rows of the same list: in a browser, a list inside a list loses its place. */
export function ProductCardGrid({ ref, sections, forCards, contentContainerStyle, style }: IProductCardGridProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const columns = getColumnFromBreakPoints(COLUMNS, useTheme().DIMENSION.window.width);
  const { shownCount, hasMore, isPageLoading, showMore } = usePages(sections);

  // The index in a cell's key keeps it unique when a SKU is missing or occurs twice in a row.
  function renderRow({ view, products = [], isFirst }: IGridRow) {
    if (view) return view;
    return (
      <View style={[styles.row, isFirst && styles.firstRow]}>
        {products.map((product, at) => (
          <Cell
            key={`${product.sku}${at}`}
            {...forCards}
            product={product}
            columns={columns}
            endsRow={at === columns - 1}
          />
        ))}
      </View>
    );
  }

  return (
    <FlatList
      ref={ref}
      data={rowsOf(sections, columns, shownCount)}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => (
        <WidgetErrorBoundary widgetIdentifier={item.key} drawnFrom={[item]}>
          {renderRow(item)}
        </WidgetErrorBoundary>
      )}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.7}
      onEndReached={showMore}
      onContentSizeChange={sections.some(({ animate }) => animate) ? glideToLayout : undefined}
      ListFooterComponent={
        <>
          <ProductPageAhead />
          {/* There before the loader: a list tells of its end once for each length, and the last choice may have been as long. */}
          {hasMore && (
            <View testID="loaderPlace" style={styles.loader}>
              {isPageLoading && <ActivityIndicator accessibilityLabel="Loading" size="large" color="#999" />}
            </View>
          )}
        </>
      }
      style={style}
      contentContainerStyle={contentContainerStyle}
      testID="productCardGrid"
    />
  );
}

interface ICellProps extends ICardSettings {
  product: IGridProduct;
  columns: number;
  /**
   * True only in the last column, not for the last product of a short row: one product in 3
   * columns keeps its right border.
   */
  endsRow: boolean;
  source: string;
  isCartUpdating: boolean;
  updatingItemId: string;
  /**
   * Compared by identity, like the other props of the memoised cell, so a new object here redraws
   * each card.
   */
  actions: IProductCardActions;
}

/** The list draws all its rows again with each new page; the cards that it had stay as they are. */
const Cell = memo(function Cell({
  product,
  columns,
  endsRow,
  source,
  productCardConfig,
  outOfStockProduct,
  ...card
}: ICellProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.cell, { width: `${100 / columns}%` }, !endsRow && styles.innerCell]}>
      <ProductCard {...card} state={{ ...product, source, productCardConfig, outOfStockProduct }} />
    </View>
  );
});

/**
 * Cells draw only their bottom and right borders, so neighbours share one line; a section's first
 * row adds the top one.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', backgroundColor: COLOR.NEUTRALS.WHITE },
    firstRow: { borderTopWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    cell: { borderBottomWidth: STROKE[2], borderColor: COLOR.DIVIDERS.LIGHT },
    innerCell: { borderRightWidth: STROKE[2] },
    loader: { height: SIZE[9], justifyContent: 'center' },
  });
