import {
  address,
  either,
  filledList,
  filledText,
  flag,
  list,
  needed,
  oneOf,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { errorView } from '../ErrorScreen';
import { bannerData, gridData } from '../grid';

export const WIDGET_COMPONENTS_MAP_TYPES = {
  IMAGE_SLIDER: 'IMAGE_SLIDER',
  CATEGORY_PRODUCT_CARD_GRID: 'CATEGORY_PRODUCT_CARD_GRID',
} as const;

const { IMAGE_SLIDER, CATEGORY_PRODUCT_CARD_GRID } = WIDGET_COMPONENTS_MAP_TYPES;

/** One of another type is a misfit, and never shows. */
const shopWidget = either(
  record({ type: needed(oneOf([IMAGE_SLIDER])), id: text, widgetData: bannerData }),
  record({ type: needed(oneOf([CATEGORY_PRODUCT_CARD_GRID])), id: text, widgetData: gridData }),
);

const filterOption = record({ label: needed(filledText), value: needed(filledText) });

const shopFilter = record({
  key: needed(filledText),
  label: text,
  /** A tag applies all its options at a tap; the others open a sheet. */
  type: needed(oneOf(['tag', 'single', 'multiple'])),
  options: orElse(list(filterOption), []),
  icon: address,
  hideCrossIcon: flag,
});

/** Its products are those whose `tags` hold the key. */
const subcategory = record({ key: orElse(text, ''), label: text, icon: address });

const shopCategory = record({
  name: needed(filledText),
  label: text,
  icon: address,
  widgets: orElse(list(shopWidget), []),
  subcategories: filledList(subcategory),
  /** Only for a category without subcategories. */
  filters: orElse(list(shopFilter), []),
});

export const shopPage = record({
  categories: orElse(list(shopCategory), []),
  subcategoryBackButton: record({ icon: address, label: filledText }),
  /** In place of the page, once a later request has failed. */
  errorScreenData: errorView,
  productNotFoundData: errorView,
});

export const shopParams = record({ category: text, subcategory: text, filters: text, apiQueryParams: text });

export type IShopWidget = Shaped<typeof shopWidget>;
export type IFilterOption = Shaped<typeof filterOption>;
export type IShopFilter = Shaped<typeof shopFilter>;
export type IShopCategory = Shaped<typeof shopCategory>;
export type IShopPage = Shaped<typeof shopPage>;
export type IShopParams = Shaped<typeof shopParams>;
