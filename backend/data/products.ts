import { kebabCase, sumBy } from 'es-toolkit';

import type { Assortment, Row } from './assortments/assortment.ts';
import { RAVELLE } from './assortments/ravelle.ts';
import { YULANI } from './assortments/yulani.ts';
import { ZORVAN } from './assortments/zorvan.ts';
import type { Brand } from './brands.ts';
import { usageOf } from './usage.ts';

/** All that a back end knows of a product. `productRecord` is how the app gets to see it. */
export interface Product {
  sku: string;
  /** Names the product in addresses. */
  urlKey: string;
  title: string;
  category: string;
  /** What it helps with: "hair-fall". */
  subcategory: string;
  size: string;
  /** The URL key of the smallest size; products that share it differ in size only. */
  family: string;
  /** Rupees, before and after the discount. */
  actualPrice: number;
  discountedPrice: number;
  /** Out of 5; nobody has rated a product without reviews. */
  rating: number;
  reviews: number;
  /** In a few words. */
  benefit: string;
  details: string;
  usage: string;
  ingredients: readonly string[];
  /** The SKUs in a kit. */
  contents: readonly string[];
  /** Sold on a doctor's prescription only. */
  isRx: boolean;
  /** A doctor should be asked, but need not. */
  isDoctorAdvised: boolean;
  /** How many there are to sell. */
  stock: number;
  /** When one that is sold out will be had again. */
  backInDays?: number;
  isDiscontinued: boolean;
}

const enumerate = (names: readonly string[]) => names.join(', ').replace(/, ([^,]*)$/, ' and $1');

function toProduct(brand: Brand, category: string, subcategory: string, row: Row): Product {
  const [number, title, size, actualPrice, discountedPrice, rating, reviews, benefit, ingredients, exceptions] = row;
  const { isRx = false, isDoctorAdvised = false, isDiscontinued = false, backInDays, stock } = exceptions ?? {};
  const contained = ingredients.split(', ');
  const urlKey = kebabCase(title);
  return {
    sku: `${brand}${number}`,
    urlKey,
    title,
    category,
    subcategory,
    size,
    family: urlKey,
    actualPrice,
    discountedPrice,
    rating,
    reviews,
    benefit,
    details: `${benefit}. With ${enumerate(contained)}.${isRx ? ' Sold on prescription only.' : ''}`,
    usage: isRx ? 'Use it only as your doctor has told you.' : usageOf(title),
    ingredients: contained,
    contents: [],
    isRx,
    isDoctorAdvised,
    stock: stock ?? (backInDays ? 0 : 50),
    backInDays,
    isDiscontinued,
  };
}

function productsOf(brand: Brand, { products, sizes, kits }: Assortment): readonly Product[] {
  const single = Object.entries(products).flatMap(([category, subcategories]) =>
    Object.entries(subcategories).flatMap(([subcategory, rows]) =>
      rows.map((row) => toProduct(brand, category, subcategory, row)),
    ),
  );
  const find = (number: number) => single.find(({ sku }) => sku === `${brand}${number}`)!;

  const larger = sizes.map(([number, smallest, size, actualPrice, discountedPrice]): Product => {
    const title = `${find(smallest).title}, ${size}`;
    const own = { sku: `${brand}${number}`, urlKey: kebabCase(title), title, size, actualPrice, discountedPrice };
    return { ...find(smallest), ...own };
  });

  const sets = kits.map(([number, title, numbers, price, rating, reviews, benefit]): Product => {
    const contents = numbers.map(find);
    const { category, subcategory } = contents[0]!;
    const size = `${contents.length} products`;
    const actualPrice = sumBy(contents, (it) => it.actualPrice);
    const names = contents.map((it) => it.title).join(', ');
    const row: Row = [number, title, size, actualPrice, price, rating, reviews, benefit, names];
    return {
      ...toProduct(brand, category, subcategory, row),
      ingredients: [],
      contents: contents.map(({ sku }) => sku),
    };
  });

  return [...single, ...larger, ...sets];
}

export const PRODUCTS: Readonly<Record<Brand, readonly Product[]>> = {
  ZV: productsOf('ZV', ZORVAN),
  RV: productsOf('RV', RAVELLE),
  YL: productsOf('YL', YULANI),
};

export const GIFTS: Readonly<Record<Brand, Product>> = {
  ZV: toProduct('ZV', 'skin', 'gifts', ZORVAN.gift),
  RV: toProduct('RV', 'skin', 'gifts', RAVELLE.gift),
  YL: toProduct('YL', 'personal-care', 'gifts', YULANI.gift),
};
