import { filledText, record, type Shaped, text } from '@/core/shape';

/** The prices bring their own currency sign. */
export const pricingRowData = record({
  label: record({ line1: text, line2: text }),
  amount: filledText,
  discountLabel: filledText,
  strikeOffPrice: filledText,
});
export type PricingRowData = Shaped<typeof pricingRowData>;
