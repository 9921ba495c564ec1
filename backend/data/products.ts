import { kebabCase } from 'es-toolkit';

import type { Brand } from './brands.ts';

export interface Product {
  sku: string;
  /** Names the product in addresses. */
  urlKey: string;
  title: string;
  category: string;
  /** Rupees, before and after the discount. */
  actualPrice: number;
  discountedPrice: number;
}

const product = (
  sku: string,
  category: string,
  title: string,
  actualPrice: number,
  discountedPrice: number,
): Product => ({
  sku,
  urlKey: kebabCase(title),
  title,
  category,
  actualPrice,
  discountedPrice,
});

export const PRODUCTS: Readonly<Record<Brand, readonly Product[]>> = {
  ZV: [
    product('ZV1001', 'hair', 'Onion Shampoo', 399, 329),
    product('ZV1002', 'hair', 'Rosemary Hair Growth Serum', 699, 549),
    product('ZV1003', 'beard', 'Beard Growth Oil', 449, 399),
    product('ZV1004', 'nutrition', 'Daily Multivitamin Tablets', 599, 499),
    product('ZV1005', 'skin', 'Vitamin C Face Wash', 299, 249),
  ],
  RV: [
    product('RV1001', 'hair', 'Redensyl Hair Serum', 799, 649),
    product('RV1002', 'skin', 'Niacinamide Face Cream', 499, 425),
    product('RV1003', 'pcos', 'Inositol Balance Tablets', 899, 749),
    product('RV1004', 'nutrition', 'Marine Collagen Powder', 1299, 999),
  ],
  YL: [
    product('YL1001', 'nutrition', 'Iron and Folate Gummies', 549, 449),
    product('YL1002', 'intimate-care', 'Gentle Intimate Wash', 299, 259),
    product('YL1003', 'oral-care', 'Mild Mint Toothpaste', 199, 179),
    product('YL1004', 'hygiene', 'Organic Cotton Pads', 349, 299),
  ],
};
