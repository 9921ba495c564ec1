/*
 * Describes the data of one product card as nested records, from which the type used by the card,
 * its list and its hook is derived. A field added here therefore reaches their props too.
 */
import {
  address,
  amount,
  color,
  filledText,
  flag,
  list,
  needed,
  number,
  oneOf,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

const point = record({ x: needed(number), y: needed(number) });

/**
 * The card spreads this record straight into PricingSummary, so the field names have to match that
 * component's props.
 */
const pricing = record({
  actualPrice: amount,
  discountedPrice: amount,
  displayDiscountedPrice: amount,
  discountText: text,
  isFree: flag,
  placeholder: text,
  config: record({ discountTextBgColor: color, discountTextColor: color, size: oneOf(['MEDIUM', 'LARGE']) }),
});

/**
 * The groups have different readers: the list checks card.isHide, the hook compares data.sku with
 * the item the cart is updating, and the card draws the rest. The two click records are passed on
 * as event data.
 */
export const horizontalProductCard = record({
  card: record({
    bgColor: color,
    gradient: record({ colors: list(color), start: point, end: point }),
    titleColor: color,
    subTitleColor: color,
    isDisabled: flag,
    isHide: flag,
  }),
  data: record({
    image: address,
    title: text,
    subTitle: text,
    expiryTitle: filledText,
    rating: record({ rating: text, backgroundColor: color }),
    tag: record({ label: needed(filledText), textColor: color, backgroundColor: color }),
    /** How many. */
    reviews: filledText,
    pricing,
    sku: text,
  }),
  button: record({ text, textColor: color, bgColor: color, successText: filledText, isDisabled: flag }),
  onButtonClickData: ctaAction,
  onCardClickData: ctaAction,
});
export type HorizontalProductCardData = Shaped<typeof horizontalProductCard>;
