import { address, color, count, either, flag, number, record, type Shaped, text } from '@/core/shape';

/** 12 or "12px". */
const space = either(number, text);

const sectionConfig = record({
  /** "SMALL" for a quieter title. */
  title: text,
  maxLinesOfTitle: count,
  maxLinesOfSubtext: count,
  topMargin: space,
  topPadding: space,
  titleBottomMargin: space,
  backgroundColor: color,
});
export type ISectionConfig = Shaped<typeof sectionConfig>;

export const section = record({
  title: text,
  /** The lines under the title. */
  subtext: text,
  /** A short text after the title, such as a count. */
  trailingLabel: text,
  /** A small picture before the title. */
  leadingImage: address,
  /** Label of the button that shows all. */
  ctaButtonText: text,
  /** The section's name, which the page hears when the button is pressed. */
  from: text,
  /** The page's greeting, if it has one, takes the place of the title. */
  willGreetingApply: flag,
  config: sectionConfig,
});
