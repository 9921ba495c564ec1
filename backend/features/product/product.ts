import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { productPage } from '../../data/product-page/index.ts';
import { forProduct } from '../../data/product-page/visit.ts';
import { daysOf } from '../../habits/days.ts';
import type { Feature } from '../../site.ts';

/** A product's page. */
export const product: Feature = (site) => {
  const { api, shared } = site;
  const customers = shared(newCustomers);
  const dayOf = daysOf(site);

  api.get(
    '/page/ruro/v2/product/:key',
    forProduct(site, (visit, c) => {
      const customer = customers.whoAsks(c);
      return ok(c, productPage({ ...visit, customer, day: customer && dayOf(customer) }));
    }),
  );
};
