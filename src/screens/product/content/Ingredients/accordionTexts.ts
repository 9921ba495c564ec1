/*
 * Turns an accordion entry into one HTML string, joining its pieces with line breaks inside a
 * span.
 */
import type { IAccordionEntry, IFact } from './shape';

/**
 * No pieces give an empty string, not an empty span.
 */
const lines = (pieces: readonly string[]) => (pieces.length > 0 ? `<span>${pieces.join('<br/>')}</span>` : '');
const markupOf = ({ title, content }: IFact) => `<strong>${title}</strong> <p>${content}</p>`;

export const getAccordionContent = (items: readonly IFact[] = []): string => lines(items.map(markupOf));

/** With an empty line after each. */
export const getIngredientAccordionContent = (items: readonly IFact[] = []): string =>
  lines(items.map((item) => `${markupOf(item)}<br/>`));

export const getAccordionContents = (contents: readonly string[] = []): string =>
  lines(contents.map((content) => `<p>${content}</p>`));

/**
 * Two or more items are spaced out, with two breaks between neighbours and one after the last. A
 * single item gets no break, and contents count only when there are no items.
 */
export function accordionTextOf({ items = [], contents }: IAccordionEntry): string {
  if (items.length > 1) return getIngredientAccordionContent(items);
  return items.length === 1 ? getAccordionContent(items) : getAccordionContents(contents);
}
