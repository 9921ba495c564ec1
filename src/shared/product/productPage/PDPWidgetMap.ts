import { CategoryPalletteContainer } from '@/widgets/common/CategoryPallette';
import type { IWidgetTable } from '@/widgets/widgetTable';

/** What product pages show differently from all others. */
export const PDPWidgetMap: IWidgetTable = {
  // Without the frame, which such a page gives it anyway.
  CATEGORY_PALLETTE: () => CategoryPalletteContainer,
};
