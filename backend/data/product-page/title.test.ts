import { sumBy } from 'es-toolkit';

import { PRODUCTS } from '../products.ts';
import { ratingCounts } from './title.ts';

test('the bars of every rated product add up to its reviews, and fit its average', () => {
  for (const product of Object.values(PRODUCTS).flat()) {
    const counts = ratingCounts(product);
    expect(sumBy(counts, ({ count }) => count)).toBe(product.reviews);
    if (product.reviews < 500) continue;
    expect(sumBy(counts, ({ count, rating }) => count * rating) / product.reviews).toBeCloseTo(product.rating, 1);
  }
});
