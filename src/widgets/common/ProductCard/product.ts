import type { IPrices } from '@/lumo/src/components/common/PricingSummaryV2';
import type { IBaseProduct } from '@/utils/product';

import type { IOutOfStockTexts } from '../OutOfStock';

export interface IConcern {
  /** "For" tells what the product helps with. */
  label?: string;
  text?: string;
}

export interface IProductTag {
  label?: string;
  textColor?: string;
  backgroundColor?: string;
}

/** A product as lists send it. Its records have passed no shape, so they are looser than the base's. */
export interface IProduct extends Pick<
  IBaseProduct,
  'sku' | 'urlKey' | 'title' | 'image' | 'category' | 'isRx' | 'outOfStock'
> {
  tag?: IProductTag | null;
  rating?: { rating?: number | string; count?: number | string } | null;
  pricing?: (IPrices & { discountText?: string; placeholder?: string; showMRPDisclaimer?: boolean }) | null;
  concerns?: readonly (IConcern | null)[] | null;
  types?: Readonly<Record<string, unknown>>;
  outOfStockProduct?: IOutOfStockTexts | null;
  ctaButtonText?: string;
  /** What the ratings are called after their number. */
  reviewText?: string;
}

/** What a card tells of its product when it is pressed. */
export interface IProductSummary extends Omit<
  IProduct,
  'outOfStock' | 'outOfStockProduct' | 'ctaButtonText' | 'reviewText'
> {
  sku: string;
  urlKey: string;
  category: string;
  name?: string;
  source: string;
}

export interface IProductCardActions {
  onAddToCart?: (product: IProductSummary, source: string) => void;
  onProductCardClick?: (product: IProductSummary, from?: string) => void;
}

/** How the app's configuration wants the button of product cards to look. */
export interface ICardLook {
  isSolidBg?: boolean;
  ctaColors?: { btnBgColor?: string; btnLabelColor?: string } | null;
}
