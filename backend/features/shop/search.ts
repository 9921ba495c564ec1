/*
 * Answers the search page in two ways: with its starting data, such as trending names and
 * recommended products, and with hits in the form of an outside search service. A search goes from
 * the index's name to its records, keeps those that match the query, and cuts out a page. Products
 * and community questions go through the same matching. Products are sorted by reviews once at the
 * start, and hits and recommendations inherit that order.
 */
import { isPlainObject, uniq, uniqBy } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { trendingAnswer } from '@/screens/shop/search/trending';

import { BRANDS, categoryName } from '../../data/brands.ts';
import { type Product, PRODUCTS } from '../../data/products.ts';
import { productRecord } from '../../productRecord.ts';
import { record, textOf } from '../../requests.ts';
import type { Feature } from '../../site.ts';
import { questionIndex } from '../second-opinion/community/questionIndex.ts';
import { QUESTION_INDEX } from '../second-opinion/config.ts';

const HITS_PER_PAGE = 20;

/**
 * Runs of letters or digits in any script: "Anti-Frizz 2%" gives "anti", "frizz" and "2". Text
 * without any gives an empty list, as `match` would return null.
 */
const wordsOf = (text: string): string[] => text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];

interface Index {
  /**
   * Takes the origin because hits hold full picture addresses. `text` is only matched against;
   * `hit` is what gets sent.
   */
  records: (origin: string) => { text: string; hit: object }[];
  /** Words of a query that don't count. */
  stopWords?: ReadonlySet<string>;
}

/** Every word of the query begins a word of the record. */
function hitsOf({ records, stopWords }: Index, query: string, origin: string): object[] {
  // If nothing is left, because the query is empty or holds only stop words, `every` below is true
  // for each record and all of them are hits.
  const beginnings = wordsOf(query).filter((word) => !stopWords?.has(word));
  return records(origin).flatMap(({ text, hit }) => {
    const words = wordsOf(text);
    // "hair se" finds "Hair Serum", but "air" doesn't, as no word begins with it. The order of the
    // words is free.
    return beginnings.every((beginning) => words.some((word) => word.startsWith(beginning))) ? [hit] : [];
  });
}

/**
 * Without reviews the rating is undefined, which JSON leaves out. The discount is the number that
 * its text begins with, so "20% off" gives 20, and a text with no number in front gives 0.
 */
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
export const search: Feature = (site) => {
  const { api, brand } = site;
  const products = PRODUCTS[brand].filter((it) => !it.isDiscontinued).toSorted((a, b) => b.reviews - a.reviews);
  const name = BRANDS[brand].name.toLowerCase();
  const productIndex: Index = {
    records: (origin) =>
      products.map((it) => ({
        text: [it.title, it.category, it.subcategory, ...it.ingredients].join(' '),
        hit: hitOf(it, origin),
      })),
  };
  // Two names lead to the same product index, and both begin with the brand's name in lower case.
  const indexes = new Map([
    [`${name}_products`, productIndex],
    [`${name}_products_prod`, productIndex],
    [QUESTION_INDEX[brand], questionIndex(site)],
  ]);
  // Outlives the requests, so that query ids don't repeat while this feature runs.
  let searches = 0;

  api.get('/utility/ruro/trending', (c) => {
    const { origin } = new URL(c.req.url);
    // `uniqBy` keeps the first of each family, here the one with the most reviews. The filter
    // comes afterwards, so if that one is on prescription or out of stock, the whole family is
    // passed over.
    const favourites = uniqBy(products, ({ family }) => family).filter((it) => !it.isRx && it.stock > 0);
    // Needs at least one favourite; with none, this line throws.
    const { category } = favourites[0]!;
    const data = {
      trending: uniq(favourites.map((it) => categoryName(it.subcategory))).slice(0, 6),
      recommendedProducts: [...favourites.slice(0, 4), ...products.filter((it) => it.stock === 0)].map((product) => {
        // Up to four favourites come first, then every product whose stock is 0. A product with a
        // tag goes without its count of reviews.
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
        cta: [{ action: 'APP_NAV', actionData: { path: 'Root', screen: 'Shop', category } }],
      },
    } satisfies Sent<typeof trendingAnswer>;
    // At the top of the answer, not in its `data`.
    return c.json({ isError: false, message: '', errorCode: 200, status: true, ...data });
  });

  // The service's path has a star in it, which stands for itself.
  api.post('/search/1/indexes/:star/queries', record, (c) => {
    const { requests } = c.req.valid('json');
    // One entry that isn't a plain object refuses the whole list.
    if (!Array.isArray(requests) || !requests.every(isPlainObject)) {
      return c.json({ message: 'Expecting a list of requests', status: 400 }, 400);
    }
    // Checked for all requests before any search runs, so the lookup below always finds its index.
    const unknown = requests.find(({ indexName }) => !indexes.has(textOf(indexName)));
    if (unknown) return c.json({ message: `Index ${textOf(unknown.indexName)} does not exist`, status: 404 }, 404);

    const results = requests.map(({ indexName, query, page: asked, clickAnalytics }) => {
      const found = hitsOf(indexes.get(textOf(indexName))!, textOf(query), new URL(c.req.url).origin);
      // Pages count from 0, and a missing or unreadable one becomes 0. With 45 hits there are 3
      // pages, and page 2 holds the last 5.
      const page = Number(asked) || 0;
      return {
        hits: found.slice(page * HITS_PER_PAGE, (page + 1) * HITS_PER_PAGE),
        queryID: clickAnalytics ? `query-${++searches}` : undefined,
        page,
        nbPages: Math.ceil(found.length / HITS_PER_PAGE),
        hitsPerPage: HITS_PER_PAGE,
      };
    });
    return c.json({ results });
  });
};
