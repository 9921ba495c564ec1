import type { Product } from '../data/products.ts';
import type { Catalogue } from './basket.ts';

const SHOWN = 6;

/** What anybody can add, but for other sizes of what is in the cart. The most reviewed first. */
function onOffer(inCart: readonly Product[], catalogue: Catalogue): Product[] {
  const families = new Set(inCart.map(({ family }) => family));
  return [...catalogue.values()]
    .filter(({ family, stock, isRx, isDiscontinued }) => !families.has(family) && stock > 0 && !isRx && !isDiscontinued)
    .toSorted((a, b) => b.reviews - a.reviews);
}

/** What others buy of the same categories. */
export function popularBeside(inCart: readonly Product[], catalogue: Catalogue): Product[] {
  const categories = new Set(inCart.map(({ category }) => category));
  return onOffer(inCart, catalogue)
    .filter(({ category }) => categories.has(category))
    .slice(0, SHOWN);
}

/** Also for an empty cart. */
export function recommendedBeside(inCart: readonly Product[], catalogue: Catalogue) {
  const offered = onOffer(inCart, catalogue).filter(({ family, urlKey }) => family === urlKey);
  const cheapest = offered.slice(SHOWN).toSorted((a, b) => a.discountedPrice - b.discountedPrice);
  return [
    { title: 'Bestsellers', products: offered.slice(0, SHOWN) },
    { title: 'Small extras', products: cheapest.slice(0, SHOWN) },
  ];
}
