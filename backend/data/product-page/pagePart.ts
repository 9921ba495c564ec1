import type { Sent } from '@/core/shape';
import type { section } from '@/lumo/src/components/common/Section/shape';
import type { productAnswer } from '@/screens/product/page/productRequest';

import type { Day } from '../../habits/days.ts';
import type { Site } from '../../site.ts';
import type { Brand } from '../brands.ts';
import type { Person } from '../people.ts';
import type { Product } from '../products.ts';
import { PRODUCTS } from '../products.ts';

/** Whose page is asked for. */
export interface PageVisit {
  brand: Brand;
  product: Product;
  /** Where the back end is reached. */
  origin: string;
  shared: Site['shared'];
  /** A guest has neither. */
  customer?: Person;
  day?: Day;
}

/** A widget with its entry. A flat one has its own fields beside `type`. */
export interface PageWidget {
  type: string;
  /** The type, unless a page has two of a kind. */
  id?: string;
  sectionData?: Sent<typeof section>;
  data?: unknown;
  [field: string]: unknown;
}

/** What one team adds to a product's page. */
export type PagePart = (visit: PageVisit) => {
  /** In any order. False stands for one that this product hasn't. */
  widgets?: readonly (PageWidget | false | undefined)[];
  /** Stand in the answer beside `product` and `pageData`. */
  fields?: Sent<typeof productAnswer>;
};

/** Each brand's first product has the fullest page. */
export const isShowpiece = ({ brand, product }: PageVisit): boolean => product.family === PRODUCTS[brand][0]!.family;

/** The sizes in which the product is sold, the smallest first. */
export const sizesOf = ({ brand, product }: PageVisit): Product[] =>
  PRODUCTS[brand].filter(({ family }) => family === product.family);
