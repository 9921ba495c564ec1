interface Exceptions {
  isRx?: true;
  isDoctorAdvised?: true;
  stock?: number;
  backInDays?: number;
  isDiscontinued?: true;
}

export type Row = readonly [
  number: number,
  title: string,
  size: string,
  actualPrice: number,
  discountedPrice: number,
  rating: number,
  reviews: number,
  benefit: string,
  /** Separated by commas. */
  ingredients: string,
  exceptions?: Exceptions,
];

/** What a brand sells, as its tables tell it. A product's number makes its SKU. */
export interface Assortment {
  /** By category and subcategory. */
  products: Readonly<Record<string, Readonly<Record<string, readonly Row[]>>>>;
  sizes: readonly (readonly [
    number: number,
    smallest: number,
    size: string,
    actualPrice: number,
    discountedPrice: number,
  ])[];
  kits: readonly (readonly [
    number: number,
    title: string,
    contents: readonly number[],
    discountedPrice: number,
    rating: number,
    reviews: number,
    benefit: string,
  ])[];
  /** Comes with large orders and isn't sold. */
  gift: Row;
}
