/*
 * Connects the grid to the app: it gathers the cart's progress, two configurations and the press
 * handlers, and passes them on as one object for the cards. Sections and layout props go through
 * unchanged.
 */
import { useAppConfig } from '@/config/appConfig';
import { usePDPConfig } from '@/stores/app-utilities';
import { useCartProgress } from '@/widgets/common/ProductGrid';

import { type IProductCardGridProps, ProductCardGrid } from './ProductCardGrid';
import { type ICardPresses, useCardPresses } from './useCardPresses';

type IProductCardGridContainerProps = ICardPresses & Omit<IProductCardGridProps, 'forCards'>;

/** The grid with what its cards show of the cart and the configurations, and what their presses do. */
export function ProductCardGridContainer({
  ref,
  sections,
  contentContainerStyle,
  style,
  ...presses
}: IProductCardGridContainerProps) {
  // The hooks run inside this literal, so it must stay unconditional. A new object on each draw is
  // harmless to the memoised cells, which get its values spread as separate props.
  const forCards = {
    ...useCartProgress(),
    source: presses.source ?? 'shop',
    productCardConfig: useAppConfig()?.productCardConfig,
    outOfStockProduct: usePDPConfig()?.outOfStockProduct,
    actions: useCardPresses(presses),
  };
  return <ProductCardGrid {...{ ref, sections, contentContainerStyle, style, forCards }} />;
}
