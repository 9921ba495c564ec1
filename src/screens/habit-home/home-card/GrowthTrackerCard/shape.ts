import { address, anyRecord, color, filledText, identifier, record, text } from '@/core/shape';

export const growthTrackerCard = record({
  id: identifier,
  nativeIds: record({ card: filledText, cta: filledText }),
  image: address,
  title: filledText,
  subText: filledText,
  ctaButtonText: filledText,
  action: text,
  actionUrl: text,
  /** Names the habit. */
  code: text,
  page: text,
  /** Takes the place of `action` and `actionUrl`. */
  newAction: record({ actionName: text, params: anyRecord }),
  ctaBGColor: color,
  ctaTextColor: color,
  /** With any field, it takes the place of both colours above. */
  ctaStylesConfig: record({ bgColor: color, textColor: color, borderColor: color }),
  analytics: record({ GROWTH_CARD_VIEWED: text, GROWTH_CARD_CLICKED: text }),
});
