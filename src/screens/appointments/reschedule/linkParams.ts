import { filledText, number, record } from '@/core/shape';

export const rescheduleLink = record({
  /** The appointment's schedule token. */
  tokenFromUrl: filledText,
  /** When the link was followed. */
  keyForForeGroundUsage: number,
});
