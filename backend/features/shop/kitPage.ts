/*
 * Serves the page on which customers fill a kit of their own. Products are shelved by category,
 * and each shelf is split again by subcategory into sections with matching filters. Beside them go
 * the kit sizes on offer, each with a message for every count of products held so far.
 */
import { range } from 'es-toolkit';

import type { Sent } from '@/core/shape';
import type { kitPage as shape } from '@/screens/shop/kit/shape';

import { ok } from '../../answers.ts';
import type { Brand } from '../../data/brands.ts';
import { BRANDS } from '../../data/brands.ts';
import { KITS } from '../../data/offers.ts';
import { PRODUCTS } from '../../data/products.ts';
import type { Feature } from '../../site.ts';
import { gridEntry, shelvesOf } from './gridEntry.ts';

/**
 * The biggest kit on offer is the limit for the whole page, in number and in wording.
 */
const LARGEST = Math.max(...KITS.map(({ size }) => size));

/**
 * A tier's place in `tiers` is the number of products held. For a size of 3, `range` gives 0, 1,
 * 2, so the messages say 3, 2 and 1 missing, and the fourth tier is the unlocked one.
 */
function milestoneTab({ id, size, percent, code }: (typeof KITS)[number], brand: Brand, origin: string) {
  const icon = (name: string) => `${origin}/images/icons/${name}.svg`;
  const locked = (missing: number) => ({
    status: 'LOCKED',
    discountText: `Add <b>${missing} ${missing === 1 ? 'product' : 'products'}</b> to get <b>${percent}% off</b> your kit`,
    progressBarIcon: icon('gift'),
  });
  return {
    id,
    title: `Kit of ${size}`,
    subtitle: `Save ${percent}%`,
    discountPercentage: percent,
    couponCode: code,
    emptyCart: false,
    tiers: [
      ...range(size).map((held) => locked(size - held)),
      { status: 'UNLOCKED', discountText: `You get <b>${percent}% off</b> your kit`, progressBarIcon: icon('arrived') },
    ],
    boxIcon: icon('parcel'),
    goToCartCtaLabel: 'Go to Cart',
    animationDuration: 1500,
    progressBarProps: { activeStrokeColor: BRANDS[brand].colour, inActiveStrokeColor: '#DDDDDD' },
  };
}

/** The category that is asked for stands first. */
function pageOf(brand: Brand, asked: string, origin: string) {
  // Left out are prescription products, discontinued ones, and kits, which have contents of their
  // own.
  const products = PRODUCTS[brand].filter((it) => !it.isRx && !it.isDiscontinued && it.contents.length === 0);
  // Each brand needs at least one product with contents, or reading `urlKey` below throws.
  const readyMade = PRODUCTS[brand].find(({ contents }) => contents.length > 0)!;
  // The asked category compares as 1 and the others as 0. Sorting is stable, so the others keep
  // their order, and an unknown or empty category changes nothing.
  const shelves = shelvesOf(products, 'category', origin).toSorted(
    (a, b) => Number(b.name === asked) - Number(a.name === asked),
  );
  return {
    categories: shelves.map(({ products: own, ...shelf }) => {
      // One grouping feeds both filters and sections, so each filter's `value` is a section's
      // `name`. Only "all" names no section.
      const sections = shelvesOf(own, 'subcategory', origin);
      return {
        ...shelf,
        subFilters: [{ value: 'all', label: 'All' }, ...sections.map(({ name, label }) => ({ value: name, label }))],
        sections: sections.map((section) => ({
          name: section.name,
          products: section.products.map((product) => ({ ...gridEntry(product, origin), ctaLabel: 'Add to Kit' })),
        })),
      };
    }),
    milestoneTabs: KITS.map((kit) => milestoneTab(kit, brand, origin)),
    maxProductsAllowed: LARGEST,
    itemsExceedingToastMessage: `A kit holds up to ${LARGEST} products. Remove one to add another.`,
    bannerImageProps: {
      images: [
        {
          id: 'ready-made',
          uri: `${origin}/images/banners/own-kit.svg`,
          cta: {
            ctaLabel: 'Or see a ready-made kit',
            action: 'OPEN_PDP',
            actionData: { productKey: readyMade.urlKey },
          },
        },
      ],
    },
    widgetsProps: { productPropsData: { addedCtaLabel: 'Remove', source: 'BYOK' } },
  } satisfies Sent<typeof shape>;
}

/** Where customers put a kit together. */
export const kitPage: Feature = ({ api, brand }) => {
  api.get('/page/byob', (c) => ok(c, pageOf(brand, c.req.query('category') ?? '', new URL(c.req.url).origin)));
};
