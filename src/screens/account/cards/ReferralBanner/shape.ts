import { record, text } from '@/core/shape';

export const referralBanner = record({
  title: text,
  /** Runs on from the title, without a space of its own. */
  CTAText: text,
  subtitle: text,
});
