/*
 * Describes the coach card's data, held in one `data` record that the view checks before drawing
 * anything.
 */
import { address, color, filledText, record, text } from '@/core/shape';

export const habitWellnessCoach = record({
  data: record({
    nativeID: filledText,
    title: text,
    subTitle: text,
    subtext: text,
    doctorImage: address,
    ctaButtonText: text,
    phoneNumber: text,
    whatsappMessage: text,
    bgColor: color,
  }),
});
