import { ok } from '../answers.ts';
import { productPage } from '../data/product-page/index.ts';
import { forProduct } from '../data/product-page/visit.ts';
import type { Feature } from '../site.ts';

/** A product's page. */
export const product: Feature = (site) => {
  const { api } = site;

  api.get(
    '/page/ruro/v2/product/:key',
    forProduct(site, (visit, c) => ok(c, productPage(visit))),
  );
};
