import type { Shaped } from '@/core/shape';
import type { IOutOfStockTexts } from '@/widgets/common/OutOfStock';

import type { catalogueProduct } from '../../catalogueProduct';

/** A hit or a recommendation, as the search's card shows it. */
export interface IBaseProductExt extends Shaped<typeof catalogueProduct> {
  /** How many there are. */
  reviews?: number;
  /** The search that found it. */
  queryId?: string;
  /** Among that search's hits, counted from 1. */
  position?: number;
}

/** What a card tells of its product when it is pressed. */
export type IFoundProduct = Pick<
  IBaseProductExt,
  'image' | 'title' | 'rating' | 'tag' | 'pricing' | 'concerns' | 'urlKey'
> &
  Required<Pick<IBaseProductExt, 'sku' | 'category' | 'position' | 'queryId' | 'source'>> & { name?: string };

/** `index` is the card's place in its list, counted from 0. */
export interface ISearchCardActions {
  onProductCardClick?: (product: IFoundProduct, index: number) => void;
  onAddToCart?: (product: IFoundProduct, index: number) => void;
}

/** What a list hands to all of its cards. */
export interface ISearchCardList {
  isCartUpdating?: boolean;
  /** SKU of the product that the cart is changing. */
  updatingItemId?: string;
  outOfStockProduct?: IOutOfStockTexts;
  actions?: ISearchCardActions;
}
