import { address, color, record, text } from '@/core/shape';

export const howDoesItDoItCard = record({
  id: text,
  background: record({ color, overlayImage: address }),
  topImage: record({ image: address, size: text }),
  title: record({ text, fontSize: text, color }),
  description: record({ text, color }),
});
