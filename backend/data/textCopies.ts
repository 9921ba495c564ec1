import type { Brand } from './brands.ts';
import { BRANDS } from './brands.ts';

/** Texts that the app shows in place of its own. */
export const textCopies = (brand: Brand): Record<string, string> => ({
  currency: '₹',
  ADDED_TO_CART: 'Added to cart',
  GO_TO_CART: 'Go to Cart',
  OUT_OF_STOCK_TEXT: 'Out of stock',
  REQUEST_PERMISSION_SUBTITLE: `Go to settings and enable phone book access to find out which of your contacts trust ${BRANDS[brand].name}`,
});
