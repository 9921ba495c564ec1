import { imageUrl } from '@/config/origins';

/** Picture of a product: "nutrition/onion-hair-oil". Nutrition is the one category that every brand has. */
export const productImage = (name: string): string => imageUrl('logo').replace('logo', `products/${name}`);
