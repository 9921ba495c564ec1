/*
 * Describes the data of the ingredients section, and derives from it the types that the components
 * use.
 */
import { address, color, count, filledText, list, orElse, record, type Shaped, text } from '@/core/shape';

const ingredient = record({
  title: text,
  description: text,
  ctaText: filledText,
  iconUrl: address,
  /** For the sheet; may hold simple markup. */
  largeDescription: text,
});
export type IIngredient = Shaped<typeof ingredient>;

/**
 * Both fall back to an empty string, because the accordion's markup puts them into a template,
 * where undefined would be printed as a word.
 */
const fact = record({ title: orElse(text, ''), content: orElse(text, '') });
export type IFact = Shaped<typeof fact>;

const accordionEntry = record({
  title: text,
  items: list(fact),
  /** Shown when there are no `items`. */
  contents: list(text),
  iconBackground: color,
  maxLinesOfTitle: count,
});
export type IAccordionEntry = Shaped<typeof accordionEntry>;

export const ingredients = record({ cards: orElse(list(ingredient), []), accordion: orElse(list(accordionEntry), []) });
