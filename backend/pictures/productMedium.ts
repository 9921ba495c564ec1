/*
 * Finds a product by brand and key, draws its pack and sets that into the slide or cover that the
 * name asks for. An unknown product or name gives undefined.
 */
import { upperFirst } from 'es-toolkit';

import { type Brand, BRANDS } from '../data/brands.ts';
import { PRODUCTS } from '../data/products.ts';
import { portrait } from './people.ts';
import type { Picture } from './picture.ts';
import { factsSlide, packSlide, reelCover } from './productMedia.ts';
import { product } from './products.ts';

/** A picture of a product's gallery ("pack", "inside", "facts"), or the cover of a reel ("reel-farah-khan"). */
export function productMedium(brand: Brand, key: string, name: string): Picture | undefined {
  const shown = PRODUCTS[brand].find(({ urlKey }) => urlKey === key);
  if (!shown) return undefined;
  const colour = BRANDS[brand].categories[shown.category]!;
  // The pack is needed by all the layouts below, so it is drawn once, ahead of the choice.
  const pack = product({ brand, name: shown.title, colour });
  if (name === 'pack') return packSlide(pack, colour);
  if (name === 'inside') return factsSlide(pack, colour, 'What is inside', shown.ingredients.map(upperFirst));
  if (name === 'facts')
    return factsSlide(pack, colour, 'Good to know', [shown.size, 'Made in India', 'Not tested on animals']);
  // Cuts off the five characters of "reel-", so "reel-farah-khan" shows the portrait of
  // "farah-khan".
  return name.startsWith('reel-') ? reelCover(portrait(name.slice(5)), pack, colour) : undefined;
}
