import { pick } from 'es-toolkit';

import { ok } from '../../answers.ts';
import { suggestionsFor } from '../../data/product-page/buying.ts';
import { productPage } from '../../data/product-page/index.ts';
import { forProduct } from '../../data/product-page/visit.ts';
import type { Feature } from '../../site.ts';

/** So that one sold-out product shows what "Notify Me" does when there is nothing to suggest. */
const WITHOUT_SUGGESTIONS = 'probiotic-capsules';

const IN_A_PREVIEW = [
  'IMAGE_GALLERY',
  'PRODUCT_DESCRIPTION',
  'PRODUCT_SUMMARY',
  'PRODUCT_DETAILS',
  'INGREDIENTS_COMPONENT',
  'HOW_TO_USE',
  'FAQ_ACCORDIOUN',
];

/** What goes with a product, and the preview of what is suggested. */
export const productSuggestions: Feature = (site) => {
  const { api } = site;
  const sheetIn = (field: string) =>
    forProduct(site, (visit, c) => {
      const showAtcBottomSheetOnApp = visit.product.urlKey !== WITHOUT_SUGGESTIONS;
      return ok(c, { [field]: { ...suggestionsFor(visit), showAtcBottomSheetOnApp } });
    });

  api.get('/page/ruro/bottom-sheet/:key', sheetIn('bottomSheetProducts'));
  api.get('/page/ruro/notify-bottom-sheet/:key', sheetIn('notifyBottomSheetProducts'));

  api.get(
    '/product/suggestions/:key',
    forProduct(site, (visit, c) =>
      visit.product.urlKey === WITHOUT_SUGGESTIONS ? ok(c) : ok(c, { bottomSheetProducts: suggestionsFor(visit) }),
    ),
  );

  api.get(
    '/page/ruro/mini-pdp/:key',
    forProduct(site, (visit, c) =>
      ok(c, pick(productPage(visit, IN_A_PREVIEW), ['product', 'pageData', 'images', 'firstFoldContent', 'faqs'])),
    ),
  );
};
