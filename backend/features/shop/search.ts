import { isPlainObject, uniq, uniqBy } from 'es-toolkit';

import { BRANDS, categoryName } from '../../data/brands.ts';
import { type Product, PRODUCTS } from '../../data/products.ts';
import { productRecord } from '../../productRecord.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';

const HITS_PER_PAGE = 20;

const wordsOf = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

/** Every word of the query begins a word of the product. */
function matches({ title, category, subcategory, ingredients }: Product, query: string): boolean {
  const words = wordsOf([title, category, subcategory, ...ingredients].join(' '));
  return wordsOf(query).every((beginning) => words.some((word) => word.startsWith(beginning)));
}

function hitOf(product: Product, origin: string) {
  const { image, pricing, outOfStock } = productRecord(product, origin);
  return {
    objectID: product.urlKey,
    prod_id: product.urlKey,
    prod_sku: product.sku,
    prod_name: product.title,
    prod_img: image,
    prod_cat: product.category,
    rating_score: product.reviews > 0 ? product.rating : undefined,
    mrp: pricing.actualPrice,
    sale_price: pricing.discountedPrice,
    discount: Number.parseInt(pricing.discountText) || 0,
    outOfStock,
  };
}

/** The search page's own data, and the outside search service. */
export const search: Feature = ({ api, brand }) => {
  const products = PRODUCTS[brand].filter((it) => !it.isDiscontinued).toSorted((a, b) => b.reviews - a.reviews);
  const name = BRANDS[brand].name.toLowerCase();
  const indexes = [`${name}_products`, `${name}_products_prod`];
  let searches = 0;

  api.get('/utility/ruro/trending', (c) => {
    const { origin } = new URL(c.req.url);
    const favourites = uniqBy(products, ({ family }) => family).filter((it) => !it.isRx && it.stock > 0);
    const { category } = favourites[0]!;
    return c.json({
      isError: false,
      message: '',
      errorCode: 200,
      status: true,
      trending: uniq(favourites.map((it) => categoryName(it.subcategory))).slice(0, 6),
      recommendedProducts: [...favourites.slice(0, 4), ...products.filter((it) => it.stock === 0)].map((product) => {
        const shown = productRecord(product, origin);
        return { ...shown, reviews: shown.tag ? undefined : product.reviews, ctaButtonText: 'Add to Cart' };
      }),
      noSearchResultsConfig: {
        title: 'We found nothing for that',
        subtitle: 'Check the spelling, or try one of these.',
      },
      searchPlaceholderText: 'Search products or concerns',
      outOfStockProduct: { outOfStockLabel: 'Sold out' },
      bannerConfig: {
        asset: { image: `${origin}/images/search-banner/${category}.svg`, aspectRatio: 3, resizeMode: 'cover' },
        cta: [{ actionName: 'APP_NAV', params: { path: 'Root', screen: 'Shop', category } }],
      },
    });
  });

  // The service's path has a star in it, which stands for itself.
  api.post('/search/1/indexes/:star/queries', record, (c) => {
    const { requests } = c.req.valid('json');
    if (!Array.isArray(requests) || !requests.every(isPlainObject)) {
      return c.json({ message: 'Expecting a list of requests', status: 400 }, 400);
    }
    const unknown = requests.find(({ indexName }) => !indexes.includes(textOf(indexName)));
    if (unknown) return c.json({ message: `Index ${textOf(unknown.indexName)} does not exist`, status: 404 }, 404);

    const results = requests.map(({ query, page: asked, clickAnalytics }) => {
      const found = products.filter((product) => matches(product, textOf(query)));
      const page = Number(asked) || 0;
      return {
        hits: found
          .slice(page * HITS_PER_PAGE, (page + 1) * HITS_PER_PAGE)
          .map((it) => hitOf(it, new URL(c.req.url).origin)),
        queryID: clickAnalytics ? `query-${++searches}` : undefined,
        page,
        nbPages: Math.ceil(found.length / HITS_PER_PAGE),
        hitsPerPage: HITS_PER_PAGE,
      };
    });
    return c.json({ results });
  });
};
