import { range, uniq } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { reviewRecord } from '@/stores/reviews/reviewRecord';

import { isShowpiece, type PageVisit } from './product-page/pagePart.ts';
import type { Product } from './products.ts';
import { PRODUCTS } from './products.ts';

export interface Review {
  author: string;
  rating: number;
  title: string;
  body: string;
  dateCreated: string;
  adminReply?: string;
  /** How many came with it. */
  photos?: number;
}

/** By family, the newest first. */
export const newSentReviews = () => new Map<string, (Review & { email: string })[]>();

type Row = readonly [author: string, rating: number, title: string, body: string, photos: number, reply?: string];

/** The first three suit any product, the others one that is used up, as each brand's first is. */
// oxfmt-ignore
const rowsOf = ({ benefit, subcategory, ingredients }: Product): readonly Row[] => [
  ['Kavita', 5, 'Does what it says', `“${benefit}”, says the pack, and after six weeks I agree.`, 3],
  ['Rohan', 4, 'Give it time', `I bought it for ${subcategory.replaceAll('-', ' ')}. It took a month, but I have ordered it again.`, 2],
  ['Sunita', 3, 'Good, but it came late', 'Nothing to complain of, except that the parcel took nine days.', 0,
    'We are sorry for the wait, Sunita. Our courier in your area has changed since.'],
  ['Imran', 5, 'Worth every rupee', 'The <b>best I have tried</b> so far. I wrote more on <a href="https://example.com/my-routine">my blog</a>.', 4],
  ['Deepa', 4.5, 'No strong smell', `I was wary of the ${ingredients[0]}, but you hardly notice it.`, 1],
  ['Vikram', 5, 'A real difference', 'My wife saw it before I did.<br/>The photos are a month apart.', 3],
  ['Anjali', 4, 'Agrees with me', 'I react to most things. Not to this one.', 2],
  ['Joseph', 2, 'Not for me', 'Three weeks in and I see no change yet.', 0],
  ['Nisha', 5, 'My third bottle', 'It has become part of my mornings, and I order before it runs out.', 3],
  ['Arjun', 4, 'Well packed', 'Sealed, with nothing spilt, and easy to take on a trip.', 1],
  ['Farah', 5, 'The doctor was right', 'She suggested it on our call, and two months later I can tell why.', 2],
  ['Manoj', 4, 'Fair price', 'Cheaper than what I used to buy, and no worse.', 2],
];

/** Which of its brand's products this is, whatever the size. */
export const rankOf = ({ brand, product }: PageVisit): number =>
  uniq(PRODUCTS[brand].map(({ family }) => family)).indexOf(product.family);

export const dayOfSample = (position: number): string => new Date(Date.UTC(2025, 10, 24 - 9 * position)).toISOString();

function samplesOf(visit: PageVisit): Review[] {
  const all = rowsOf(visit.product).map(([author, rating, title, body, photos, adminReply], position) => {
    return { author, rating, title, body, photos, adminReply, dateCreated: dayOfSample(position) };
  });
  if (isShowpiece(visit)) return all;
  const hasOnePhoto = rankOf(visit) === 1;
  return all
    .slice(0, Math.min(3, visit.product.reviews))
    .map((review, position) => ({ ...review, photos: hasOnePhoto && position === 0 ? 1 : 0 }));
}

/** As the app gets them, the newest first. */
export function reviewsOf(visit: PageVisit) {
  const { origin, product, shared } = visit;
  const reviews: Review[] = [...(shared(newSentReviews).get(product.family) ?? []), ...samplesOf(visit)];
  let photosSoFar = 0;
  return reviews.map(({ author, rating, title, body, dateCreated, adminReply, photos = 0 }, position) => {
    const id = `${product.family}-${reviews.length - position}`;
    const images = range(photosSoFar + 1, photosSoFar + photos + 1).map((index) => ({
      image: `${origin}/images/review-photos/${product.family}/${index}.svg`,
      altText: `Photo by ${author}`,
      reviewId: id,
      index,
    }));
    photosSoFar += photos;
    return { id, author, rating, title, body, dateCreated, adminReply, images } satisfies Sent<typeof reviewRecord>;
  });
}
