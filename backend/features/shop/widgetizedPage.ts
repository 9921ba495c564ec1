import type { Sent } from '@/core/shape';
import type { shopPage } from '@/screens/shop/widgetized/shape';

import { ok } from '../../answers.ts';
import { kitBanner } from '../../data/kitBanner.ts';
import type { Product } from '../../data/products.ts';
import { PRODUCTS } from '../../data/products.ts';
import type { Feature } from '../../site.ts';
import { gridEntry, PRICE_BANDS, shelvesOf } from './gridEntry.ts';

function widgetizedPageOf(products: readonly Product[], origin: string) {
  const shelves = shelvesOf(products, 'category', origin);
  const grid = (name: string, shown: readonly Product[]) => ({
    id: `${name}-products`,
    type: 'CATEGORY_PRODUCT_CARD_GRID' as const,
    widgetData: { products: shown.map((product) => gridEntry(product, origin)) },
  });
  return {
    categories: [
      {
        name: 'all',
        label: 'All',
        icon: `${origin}/images/icons/basket.svg`,
        widgets: [
          {
            id: 'banner',
            type: 'IMAGE_SLIDER',
            widgetData: { images: [kitBanner(origin, 'shop')], isWidgetizedShop: true },
          },
          grid('all', products),
        ],
        filters: [
          {
            key: 'category',
            label: 'Category',
            type: 'multiple',
            options: shelves.map(({ name, label }) => ({ value: name, label })),
          },
          {
            key: 'price',
            label: 'Price',
            type: 'single',
            options: PRICE_BANDS.map(({ value, label }) => ({ value, label })),
          },
          { key: 'kits', label: 'Kits', type: 'tag', options: [{ value: 'kit', label: 'Kits' }] },
          { key: 'loved', label: 'Bestsellers', type: 'tag', options: [{ value: 'bestseller', label: 'Bestsellers' }] },
        ],
      },
      ...shelves.map(({ products: own, ...shelf }) => ({
        ...shelf,
        subcategories: shelvesOf(own, 'subcategory', origin).map(({ name, label, icon }) => ({
          key: name,
          label,
          icon,
        })),
        widgets: [grid(shelf.name, own)],
      })),
    ],
    subcategoryBackButton: { label: 'View All', icon: `${origin}/images/icons/back.svg` },
    errorScreenData: {
      image: `${origin}/images/page-error.svg`,
      title: 'The shop is closed for a moment',
      subText: 'We are putting new products on the shelves.',
      buttonText: 'Look again',
    },
    productNotFoundData: {
      image: `${origin}/images/page-error.svg`,
      title: 'No products found',
      subText: 'Try fewer filters, or another category.',
    },
  } satisfies Sent<typeof shopPage>;
}

/** The whole shop in one answer: the app narrows it by itself. */
export const widgetizedPage: Feature = ({ api, brand }) => {
  const products = PRODUCTS[brand].filter(({ isDiscontinued }) => !isDiscontinued);
  api.get('/page/ruro/shop', (c) => ok(c, widgetizedPageOf(products, new URL(c.req.url).origin)));
};
