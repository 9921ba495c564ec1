import { appAction } from '@/core/actions';
import { address, record, text } from '@/core/shape';

export const promo = record({
  title: text,
  subtitle: text,
  bannerImage: address,
  primaryCTAText: text,
  secondaryCTAText: text,
  primaryCTA: appAction,
  secondaryCTA: appAction,
});
