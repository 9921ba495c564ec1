import { upperFirst, sum } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { productDescription } from '@/screens/product-sections/ProductDescription/shape';
import type { productDetails } from '@/screens/product-sections/ProductDetails/shape';
import type { switchCard } from '@/screens/product-sections/ProductSwitch/shape';
import type { ratingAggregation } from '@/screens/product-sections/reviews/RatingsContainer/shape';

import { productRecord } from '../../productRecord.ts';
import { type Product, PRODUCTS } from '../products.ts';
import { isShowpiece, type PagePart, type PageVisit } from './pagePart.ts';

/** From five stars down: counts that add up to the product's reviews, and come close to its average. */
export function ratingCounts({ rating, reviews }: Pick<Product, 'rating' | 'reviews'>) {
  // Each of the four stars above the first is given with the same chance.
  const chance = (rating - 1) / 4;
  const lower = [4, 6, 4, 1].map((ways, index) =>
    Math.floor(reviews * ways * chance ** (3 - index) * (1 - chance) ** (index + 1)),
  );
  return [reviews - sum(lower), ...lower].map((count, index) => ({ rating: 5 - index, count }));
}

/** The product first, then what else helps with the same thing. */
function alternatives({ brand, product, origin }: PageVisit) {
  const isOnSale = (it: Product) => it.stock > 0 && !it.isDiscontinued && !it.isRx;
  const others = PRODUCTS[brand].filter(
    (it) => it.subcategory === product.subcategory && it.urlKey === it.family && it.family !== product.family,
  );
  return [product, ...others].filter(isOnSale).map((it) => {
    const record = productRecord(it, origin);
    return { ...record, label: record.tag?.label, ctaButtonText: 'Add' } satisfies Sent<typeof switchCard>;
  });
}

/** Name and price, what to take instead, and the ratings. */
export const title: PagePart = (visit) => {
  const { product, origin } = visit;
  const thousandsSold = Math.floor((product.reviews * 4) / 1000);
  const sliderData = alternatives(visit);
  return {
    widgets: [
      {
        type: 'PRODUCT_DESCRIPTION',
        data: {
          unitsSold: thousandsSold > 0 ? `${thousandsSold}k+` : undefined,
          giftOffer: isShowpiece(visit)
            ? { label: 'Gift offer', leadingImage: `${origin}/images/icons/gift.svg` }
            : undefined,
        } satisfies Sent<typeof productDescription>,
      },
      sliderData.length > 1 && {
        type: 'PRODUCT_SWITCH_SLIDER',
        sectionData: { title: 'Choose what suits you', from: 'Product Switch' },
        data: { noOfSlidesInView: 2, sliderData },
      },
      {
        type: 'PRODUCT_DETAILS',
        sectionData: { title: 'At a glance' },
        data: {
          productDetails: [product.size, ...product.ingredients.map(upperFirst), 'Made in India'],
        } satisfies Sent<typeof productDetails>,
      },
      product.reviews > 0 && {
        type: 'RATING_AGGREGATION',
        sectionData: { title: 'Ratings' },
        data: {
          finalRating: product.rating.toFixed(1),
          ratings: ratingCounts(product),
          text: `${product.reviews.toLocaleString('en-IN')} ratings`,
        } satisfies Sent<typeof ratingAggregation>,
      },
    ],
  };
};
