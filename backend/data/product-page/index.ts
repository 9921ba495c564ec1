import { compact, sortBy } from 'es-toolkit';

import { productRecord } from '../../productRecord.ts';
import { everywhere } from '../everywhere.ts';
import { buying } from './buying.ts';
import { consultation } from './consultation.ts';
import { content } from './content.ts';
import { explanation } from './explanation.ts';
import { habits } from './habits.ts';
import { homeWidgets } from './homeWidgets.ts';
import { media } from './media.ts';
import { opinions } from './opinions.ts';
import { isShowpiece, type PagePart, type PageVisit, type PageWidget } from './pagePart.ts';
import { questions } from './questions.ts';
import { title } from './title.ts';
import { variants } from './variants.ts';

const onAllPages: PagePart = (visit) => ({
  widgets: Object.entries(everywhere(visit.origin)).map(([type, data]) => isShowpiece(visit) && { type, data }),
});

/** All that make up a page. Of two that give the same field, the later one holds. */
const PARTS: readonly PagePart[] = [
  // What the product is
  media,
  title,
  content,
  homeWidgets,
  habits,
  explanation,
  // How it is bought
  variants,
  buying,
  consultation,
  // What customers ask and say
  questions,
  opinions,
  onAllPages,
];

/** From the top of the page. A type that isn't named stands at its end. */
const ORDER = [
  'IMAGE_GALLERY',
  'PRODUCT_DESCRIPTION',
  'VARIANTS',
  'PRODUCT_SWITCH_SLIDER',
  'ALERT_MESSAGE_BOX',
  'WALLET_NUDGE',
  'CHECK_DELIVERY_PINCODE',
  'BOOK_APPOINTMENT_CARD',
  'PRODUCT_SUMMARY',
  'PRODUCT_DETAILS',
  'FBT_PRODUCTCARD_SLIDER',
  'WHAT_DOES_PRODUCT_DO_SLIDER',
  'HOW_DOES_IT_DO_IT_CARD_SLIDER',
  'INGREDIENTS_COMPONENT',
  'HOW_ITS_USED',
  'HOW_TO_USE',
  'TABS_COMPONENT',
  'SAFE_AND_EFFECTIVE',
  'CERTIFICATIONS',
  'HOW_WE_COMPARE',
  'TEXT_COMPONENT',
  'REELS_TESTIMONIALS',
  'VIDEO_TESTIMONIALS',
  'TESTIMONIALS',
  'RATING_AGGREGATION',
  'REVIEW_AGGREGATION',
  'REVIEW_TOP_IMAGES',
  'REVIEW_LISTING',
  'REVIEWS',
  'QNA_LISTING',
  'FAQ_ACCORDIOUN',
];

const placeOf = ({ type }: PageWidget) => (ORDER.includes(type) ? ORDER.indexOf(type) : ORDER.length);

/** The nodes of a page, and their entries apart. */
export const pageDataOf = (widgets: readonly PageWidget[]) => ({
  widgets: widgets.map(({ type, id = type }) => ({ type, id })),
  widgetData: Object.fromEntries(widgets.map(({ type, id = type, ...entry }) => [id, entry])),
});

/** A product's page. `types` names the widgets of a shorter one. */
export function productPage(visit: PageVisit, types?: readonly string[]) {
  const record = productRecord(visit.product, visit.origin);
  const parts = PARTS.map((part) => part(visit));
  const widgets = compact(parts.flatMap((part) => part.widgets ?? [])).filter(
    ({ type }) => types?.includes(type) ?? true,
  );
  return {
    product: {
      ...record,
      name: record.title,
      productImage: record.image,
      stampedId: record.id,
      oneClickCheckout: !visit.product.isDoctorAdvised,
    },
    images: [record.image],
    firstFoldContent: [{ url: record.image }],
    faqs: [],
    ...(Object.assign({}, ...parts.map((part) => part.fields)) as object),
    pageData: pageDataOf(sortBy(widgets, [placeOf])),
  };
}
