import type { Sent } from '@/core/shape';
import type { productVariations } from '@/screens/product/content/Variants';

import { productRecord } from '../../productRecord.ts';
import { rupees } from '../../rupees.ts';
import { type Product, PRODUCTS } from '../products.ts';
import { isShowpiece, type PagePart, type PageVisit, sizesOf } from './pagePart.ts';

type Variations = Sent<typeof productVariations>;

/** One group of options, each of which is a product. */
function oneGroup(visit: PageVisit, group: object, products: Product[], lookOf: (it: Product) => object): Variations {
  return {
    isEnabled: true,
    errorMessage: 'We don’t have this one at the moment.',
    variants: [
      {
        ...group,
        options: products.map((it, weight) => ({ ...lookOf(it), weight, isSelected: it === visit.product })),
      },
    ],
    weightMapping: products.map(({ urlKey }, weight) => ({ weight, urlKey })),
  };
}

function variationsOf(visit: PageVisit): Variations | undefined {
  const imageOf = (it: Product) => productRecord(it, visit.origin).image;
  const sizes = sizesOf(visit);
  if (sizes.length > 1) {
    const lookOf = (it: Product) => ({ label: it.size, image: isShowpiece(visit) ? undefined : imageOf(it) });
    return oneGroup(visit, { label: 'Size', optionType: 'size', largerIcons: true }, sizes, lookOf);
  }
  const kits = PRODUCTS[visit.brand].filter(({ contents }) => contents.length > 0);
  if (!kits.includes(visit.product)) return undefined;
  return oneGroup(visit, { label: 'Choose your kit', optionType: 'kit', isCarousel: true }, kits, (it) => ({
    label: it.title,
    newImage: imageOf(it),
    description: `${it.size} for ${rupees(it.discountedPrice)}`,
  }));
}

/** The sizes of a family are its variants; a kit has the other kits. */
export const variants: PagePart = (visit) => {
  const variations = variationsOf(visit);
  return { widgets: [variations && { type: 'VARIANTS', data: { productVariations: variations } }] };
};
