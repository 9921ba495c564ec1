/**
 * Compares two prices; 0 counts as one, null and undefined don't.
 */
export function isDiscountAvailable(discountedPrice?: number | null, price?: number | null): boolean {
  return discountedPrice != null && price != null && discountedPrice < price;
}
