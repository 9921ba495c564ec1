import { list, orElse, record, text } from '@/core/shape';

export const howWeCompare = record({
  advantageHeaderText: orElse(text, ''),
  disadvantageHeaderText: orElse(text, ''),
  compareText: orElse(text, ''),
  comparison: orElse(list(record({ pros: text, cons: text })), []),
});
