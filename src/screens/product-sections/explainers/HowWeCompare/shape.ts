/*
 * Defines the comparison data: missing header texts become empty strings, while the row list is
 * needed.
 */
import { filledList, needed, orElse, record, text } from '@/core/shape';

export const howWeCompare = record({
  advantageHeaderText: orElse(text, ''),
  disadvantageHeaderText: orElse(text, ''),
  compareText: orElse(text, ''),
  comparison: needed(filledList(record({ pros: text, cons: text }))),
});
