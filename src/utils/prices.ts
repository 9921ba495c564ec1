import { round } from 'es-toolkit';
import find from 'es-toolkit/compat/find';

/** A line of a price summary. Its value is a text to show: currency sign, thousands commas, a minus in front. */
export interface PriceRow {
  readonly id?: string;
  readonly value?: string | null;
}

/** The dot of "Rs." goes, too: it would make ₹0.12 of ₹1,200. */
const withoutSigns = (price: string) => price.replace(/[a-z]+\.|[^\d.-]/gi, '');

/** 0 for what is no text. */
export const transformPriceToNumber = (price: unknown): number =>
  typeof price === 'string' ? Number(withoutSigns(price)) : 0;

/** Not a number where the rows don't tell the price. */
export const findValueFromId = (rows: readonly PriceRow[] | null | undefined, id: string): number =>
  parseFloat(withoutSigns(String(find(rows, { id })?.value ?? '')));

/** An amount as the back end sends it. What the app works out itself has no more digits than paise. */
export const formatPrice = (rupees: number | string): string =>
  typeof rupees === 'number' ? String(round(rupees, 2)) : rupees;
