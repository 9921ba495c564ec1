import { address, filledText, identifier, orElse, record, text } from '@/core/shape';

export const speakToExpertCard = record({
  doctorId: identifier,
  image: address,
  tag: filledText,
  title: filledText,
  /** A badge on the card's top edge. */
  tagImage: address,
  ctaButtonText: orElse(text, 'Consult Now'),
  actionTriggredFrom: orElse(text, 'CONSULT_NOW'),
});
