/*
 * Turns a typed word, in upper or lower case, into a code that keys BRANDS, or prints the known
 * brands and ends the process.
 */
import type { Brand } from '../backend/data/brands.ts';
import { BRANDS } from '../backend/data/brands.ts';

export const BRAND_CODES = Object.keys(BRANDS) as Brand[];

export function readBrand(word = 'ZV'): Brand {
  const brand = BRAND_CODES.find((code) => code === word.toUpperCase());
  if (brand) return brand;
  const known = BRAND_CODES.map((code) => `${code} (${BRANDS[code].name})`).join(', ');
  console.error(`There is no brand "${word}". The brands are ${known}.`);
  process.exit(1);
}
