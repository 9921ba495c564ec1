/*
 * Describes one question with its answer and colours as a runtime record, from which the static
 * type follows.
 */
import { color, count, filledText, needed, record, type Shaped, text } from '@/core/shape';

export const faq = record({
  /** The question. */
  title: needed(filledText),
  /** The answer. */
  text,
  titleColor: color,
  textColor: color,
  iconColor: color,
  iconBackground: color,
  maxLinesOfTitle: count,
});
export type IFaq = Shaped<typeof faq>;
