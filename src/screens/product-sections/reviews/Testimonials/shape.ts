/*
 * Describes the testimonials section and derives the type that the card uses from the same record,
 * so the two can't drift apart.
 */
import { address, color, filledList, flag, needed, record, type Shaped, text } from '@/core/shape';

import { shownRating } from '../../listingShapes';

export const testimonialRecord = record({
  id: text,
  image: address,
  badge: record({ label: text, labelColor: color }),
  title: text,
  description: text,
  user: record({ name: text, isVerified: flag }),
  rating: shownRating,
});
export type TestimonialRecord = Shaped<typeof testimonialRecord>;

/**
 * The page is not marked as needed, which is why the view reads its name with optional access.
 */
export const testimonialsWidget = record({
  widgetData: needed(record({ title: text, testimonials: needed(filledList(testimonialRecord)) })),
  page: record({ pageName: text }),
});
