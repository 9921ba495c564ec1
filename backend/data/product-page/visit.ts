import type { Context } from 'hono';

import { refuse } from '../../answers.ts';
import type { Site } from '../../site.ts';
import { PRODUCTS } from '../products.ts';
import type { PageVisit } from './pagePart.ts';

/** For a route with ":key" in its path: `api.get('/page/:key', forProduct(site, (visit, c) => ok(c, …)))`. */
export const forProduct =
  ({ brand, shared }: Site, answer: (visit: PageVisit, c: Context) => Response) =>
  (c: Context): Response => {
    const product = PRODUCTS[brand].find(({ urlKey }) => urlKey === c.req.param('key'));
    if (!product) return refuse(c, 404, 'We could not find this product.');
    return answer({ brand, product, origin: new URL(c.req.url).origin, shared }, c);
  };
