import { address, anyRecord, filledText, flag, list, number, orElse, record, type Shaped, text } from '@/core/shape';

const option = record({
  label: orElse(text, ''),
  /** The weights of a combination of options add up to a total that names its product. */
  weight: orElse(number, 0),
  isSelected: orElse(flag, false),
  image: address,
  /** With a `description` it makes the option a card. */
  newImage: address,
  description: filledText,
});
export type IOptions = Shaped<typeof option>;

const group = record({
  label: orElse(text, ''),
  optionType: orElse(text, ''),
  options: orElse(list(option), []),
  /** The options scroll sideways; otherwise they wrap. */
  isCarousel: flag,
  largerIcons: flag,
});
export type IVariants = Shaped<typeof group>;

const combination = record({ weight: number, urlKey: orElse(text, ''), diagnosisData: anyRecord });
export type IWeightMapping = Shaped<typeof combination>;

export const productVariations = record({
  /** For a combination that no product has. */
  errorMessage: text,
  isEnabled: flag,
  sectionName: text,
  variants: list(group),
  weightMapping: list(combination),
});
export type IProductVariations = Shaped<typeof productVariations>;
