/*
 * Describes the nudge's data, with a condition that fails when shouldShow is false and holds when
 * it is true or missing.
 */
import { address, color, filledText, flag, provided, record, text } from '@/core/shape';

export const walletNudge = provided(
  record({
    shouldShow: flag,
    icon: address,
    /** Both may hold simple markup. */
    title: text,
    offerText: text,
    CTALabel: filledText,
    screenName: filledText,
    color: record({
      backgroundColor: color,
      titleColor: color,
      offerTextColor: color,
      CTAColor: color,
      CTABgColor: color,
    }),
  }),
  ({ shouldShow }) => shouldShow !== false,
);
