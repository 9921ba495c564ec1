import type { Sent } from '@/core/shape';
import type { reviewAggregation } from '@/screens/product-sections/reviews/ReviewAggregation/shape';
import type { reviewListing } from '@/screens/product-sections/reviews/ReviewListing/shape';
import type { testimonialRecord } from '@/screens/product-sections/reviews/Testimonials/shape';
import type { commonIconConfig } from '@/shared/product/productPage/shape';

import { rankOf, reviewsOf } from '../reviews.ts';
import { isShowpiece, type PagePart } from './pagePart.ts';

// oxfmt-ignore
const STORIES = [
  ['priya-menon', 'Priya', 'After 10 weeks', 'I feel like myself again', 'I had stopped going out. Last week I danced at a wedding.', 5],
  ['arjun-desai', 'Arjun', 'After 3 months', 'Friends ask what has changed', 'I kept at it, as the doctor said, and made a note every Sunday.', 4.5],
  ['farah-khan', 'Farah', 'After 8 weeks', 'Easy to keep up', 'It takes a minute, so I have hardly missed a day.', 5],
] as const;

export const testimonials = (origin: string) =>
  STORIES.map(([id, name, label, title, description, rating]) => {
    const teller = { image: `${origin}/images/people/${id}.svg`, user: { name, isVerified: true } };
    return { id, badge: { label }, title, description, rating, ...teller } satisfies Sent<typeof testimonialRecord>;
  });

/** What buyers say. A brand's third product shows it in the short form: a summary, and the reviews side by side. */
export const opinions: PagePart = (visit) => {
  const { origin, product } = visit;
  const reviews = reviewsOf(visit);
  const isShortForm = rankOf(visit) === 2 && product.reviews > 0;
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  return {
    fields: {
      commonIconConfig: {
        closeIcon: icon('close'),
        activeLeftArrow: icon('previous'),
        activeRightArrow: icon('next'),
        inActiveLeftArrow: icon('no-previous'),
        inActiveRightArrow: icon('no-next'),
      } satisfies Sent<typeof commonIconConfig>,
      reviewGallery: { photoIndexFromEnd: 2 },
      loadMoreReviews: { shouldOpenInWebView: false },
    },
    widgets: [
      isShowpiece(visit) && {
        type: 'TESTIMONIALS',
        title: 'Their stories',
        testimonials: testimonials(origin),
      },
      reviews.some(({ images }) => images.length > 0) && { type: 'REVIEW_TOP_IMAGES' },
      isShortForm && {
        type: 'REVIEW_AGGREGATION',
        sectionData: { title: 'Have you tried it?' },
        data: {
          finalRating: product.rating,
          text: `Based on ${product.reviews.toLocaleString('en-IN')} ratings`,
        } satisfies Sent<typeof reviewAggregation>,
      },
      isShortForm && { type: 'REVIEWS', title: 'Reviews', reviews },
      !isShortForm && {
        type: 'REVIEW_LISTING',
        sectionData: { title: reviews.length > 0 ? 'Reviews' : 'No reviews yet' },
        data: {
          reviews,
          reviewCount: reviews.length,
          showWriteReviewCta: true,
          writeReview: { label: 'Write a review' },
        } satisfies Sent<typeof reviewListing>,
      },
    ],
  };
};
