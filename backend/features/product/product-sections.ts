import type { Sent } from '@/core/shape';
import type { reviewPhotosPage } from '@/stores/reviews/reviewPhotosRequest';

import { ok, refuse } from '../../answers.ts';
import { forProduct } from '../../data/product-page/visit.ts';
import { PRODUCTS } from '../../data/products.ts';
import { newSentReviews, reviewsOf } from '../../data/reviews.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

type Body = Record<string, unknown>;

const UNKNOWN_PRODUCT = 'We could not find this product.';

/** `texts` names each text that is needed, with what the customer calls it. */
function faultOf(body: Body, texts: Readonly<Record<string, string>>): string | undefined {
  const missing = Object.entries(texts).find(([field]) => !textOf(body[field]));
  if (missing) return `Please enter ${missing[1]}.`;
  return /^[^\s@]+@[^\s@.]+\.[^\s@]+$/.test(textOf(body.email)) ? undefined : 'Please enter a valid email.';
}

/** The review service turns a repeat down with HTTP 200. */
const repeated = (message: string) => ({ isError: false, message, errorCode: 200, status: false });

/** Reviews, their photos, and questions. */
export const productSections: Feature = (site) => {
  const { api, brand, shared } = site;
  const sentReviews = shared(newSentReviews);
  /** They wait for an answer, and stand on no page. */
  const sentQuestions = new Set<string>();

  const productOf = ({ productSKU, productId }: Body) =>
    textOf(productId) ? PRODUCTS[brand].find(({ sku }) => sku === productSKU) : undefined;

  api.get(
    '/product/ruro/:key/review',
    forProduct(site, (visit, c) => {
      const [page, size] = [Number(c.req.query('page') ?? 1), Number(c.req.query('pageSize') ?? 10)];
      if (![page, size].every((it) => Number.isInteger(it) && it > 0)) return refuse(c, 400, 'There is no such page.');
      const reviews = reviewsOf(visit);
      const photos = reviews.flatMap(({ images }) => images).slice((page - 1) * size, page * size);
      const pictured = reviews.filter(({ id }) => photos.some(({ reviewId }) => reviewId === id));
      const originalProduct = {
        name: visit.product.title,
        imageUrl: `${visit.origin}/images/products/${visit.product.category}/${visit.product.family}.svg`,
      };
      return ok(c, {
        loadedPhotosPreview: photos,
        loadedReviewsMap: Object.fromEntries(pictured.map((review) => [review.id, { ...review, originalProduct }])),
      } satisfies Sent<typeof reviewPhotosPage>);
    }),
  );

  api.post('/product/review', record, (c) => {
    const body = c.req.valid('json');
    const fault = faultOf(body, { author: 'your name', reviewTitle: 'a title', reviewMessage: 'your review' });
    if (fault) return refuse(c, 400, fault);
    const product = productOf(body);
    if (!product) return refuse(c, 400, UNKNOWN_PRODUCT);
    const rating = [1, 2, 3, 4, 5].find((stars) => stars === body.reviewRating);
    if (!rating) return refuse(c, 400, 'Please give 1 to 5 stars.');

    const email = textOf(body.email).toLowerCase();
    const earlier = sentReviews.get(product.family) ?? [];
    if (earlier.some((it) => it.email === email)) return c.json(repeated('You have already reviewed this product.'));
    const texts = { author: textOf(body.author), title: textOf(body.reviewTitle), body: textOf(body.reviewMessage) };
    sentReviews.set(product.family, [{ ...texts, email, rating, dateCreated: new Date().toISOString() }, ...earlier]);
    return ok(c, {}, 'Thank you for your review!');
  });

  api.post('/product/question', record, (c) => {
    const body = c.req.valid('json');
    const fault = faultOf(body, { name: 'your name', questionBody: 'your question' });
    if (fault) return refuse(c, 400, fault);
    const product = productOf(body);
    if (!product) return refuse(c, 400, UNKNOWN_PRODUCT);

    const question = JSON.stringify([product.family, textOf(body.email), textOf(body.questionBody)]).toLowerCase();
    if (sentQuestions.has(question)) return c.json(repeated('You have already asked this question.'));
    sentQuestions.add(question);
    return ok(c, {}, 'Thank you! We will answer by e-mail.');
  });
};
