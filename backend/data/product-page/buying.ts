import { sortBy } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { buyNowOptions, discontinuedProductCta, stickyButtonsConfig } from '@/screens/product/buying/shape';
import type { fbtProductCard } from '@/screens/product/FBTProductCard/shape';
import type { suggestions } from '@/stores/suggestions';

import { productRecord } from '../../productRecord.ts';
import { categoryName } from '../brands.ts';
import type { Product } from '../products.ts';
import { PRODUCTS } from '../products.ts';
import type { PagePart, PageVisit } from './pagePart.ts';
import { isShowpiece, sizesOf } from './pagePart.ts';

const isOnSale = ({ stock, isDiscontinued }: Product) => stock > 0 && !isDiscontinued;

/** What else anybody can buy, in its smallest size and the best known first. */
const othersThan = ({ brand, product }: PageVisit) =>
  sortBy(
    PRODUCTS[brand].filter((it) => isOnSale(it) && !it.isRx && it.urlKey === it.family && it.family !== product.family),
    [({ reviews }) => -reviews],
  );

const relatedTo = (visit: PageVisit) => othersThan(visit).filter(({ category }) => category === visit.product.category);

function suggestionOf(product: Product, origin: string) {
  const { rating, ...record } = productRecord(product, origin);
  const { actualPrice, discountedPrice, discountText } = record.pricing;
  return {
    ...record,
    name: record.title,
    rating: rating?.rating.toFixed(1),
    priceLabel: `₹${actualPrice}`,
    discountedPriceLabel: discountedPrice < actualPrice ? `₹${discountedPrice}` : undefined,
    discountText,
  };
}

export function suggestionsFor(visit: PageVisit) {
  const { product, origin } = visit;
  const favourites = othersThan(visit).filter(({ category }) => category !== product.category);
  const row = (title: string, products: Product[]) => ({
    title,
    products: products.slice(0, 6).map((it) => suggestionOf(it, origin)),
  });
  const sections = [
    row(isOnSale(product) ? 'Goes well with it' : 'In stock right now', relatedTo(visit)),
    row('Our bestsellers', favourites),
  ];
  return {
    crossIcon: `${origin}/images/close.svg`,
    sections: sections.filter(({ products }) => products.length > 0),
  } satisfies Sent<typeof suggestions>;
}

function packsOf(visit: PageVisit) {
  const packs = sizesOf(visit).filter(isOnSale);
  if (packs.length < 2) return undefined;
  // The first is chosen when the sheet opens, so it is the size on show.
  const items = sortBy(packs, [({ sku }) => Number(sku !== visit.product.sku)]).map((pack) => {
    const record = productRecord(pack, visit.origin);
    const { actualPrice, discountedPrice, discountText } = record.pricing;
    return {
      ...record,
      name: packs[0]!.title,
      quantity: pack.size,
      offerText: `You save ₹${actualPrice - discountedPrice}`,
      actualPrice,
      discountedPrice,
      discount: discountText,
    };
  });
  return { modalTitle: 'Choose your pack', buttonCTA: 'Continue', items } satisfies Sent<typeof buyNowOptions>;
}

const WITH_A_DOCTOR = {
  enableCustomConfig: true,
  ctas: [
    {
      label: 'Ask a doctor',
      link: { action: 'OPEN_WELLNESS_COACH' },
      analyticsData: { eventName: 'CTA Clicked', properties: { Source: 'PDP', label: 'Ask a doctor' } },
    },
    { label: 'Buy', variant: 'SECONDARY', link: { action: 'BUY_NOW' } },
  ],
} satisfies Sent<typeof stickyButtonsConfig>;

const discontinued = ({ category }: Product) => ({
  imageOverlayText: 'This product has been discontinued',
  cta: {
    label: `More in ${categoryName(category)}`,
    action: 'APP_NAV',
    actionData: { path: 'Root', screen: 'Shop', category },
  } satisfies Sent<typeof discontinuedProductCta>,
});

function boughtTogether(visit: PageVisit) {
  const { product, origin } = visit;
  const cards = relatedTo(visit)
    .slice(0, 5)
    .map(
      (it, place) =>
        ({
          ...productRecord(it, origin),
          ctaButtonText: 'Add',
          reviewVideo: place === 1 && isShowpiece(visit) ? `${origin}/videos/hair-serum.mp4` : undefined,
        }) satisfies Sent<typeof fbtProductCard>,
    );
  const title = product.isDiscontinued ? 'Try one of these instead' : 'Frequently bought together';
  return (
    cards.length > 0 && {
      type: 'FBT_PRODUCTCARD_SLIDER',
      sectionData: { title, from: 'FBT' },
      data: { sliderData: cards },
    }
  );
}

export const buying: PagePart = (visit) => {
  const { brand, product } = visit;
  const hasOwnButtons = product === PRODUCTS[brand].find(({ isDoctorAdvised }) => isDoctorAdvised);
  return {
    widgets: [boughtTogether(visit)],
    fields: {
      buyNowOptions: packsOf(visit),
      stickyButtonsConfig: hasOwnButtons ? WITH_A_DOCTOR : undefined,
      discontinuedProductConfig: product.isDiscontinued ? discontinued(product) : undefined,
      bottomSheetProducts: suggestionsFor(visit),
      notifyMeBottomSheetProducts: {},
    },
  };
};
