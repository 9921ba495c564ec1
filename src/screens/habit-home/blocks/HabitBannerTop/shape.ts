import { address, amount, color, number, record, text } from '@/core/shape';

export const habitBanner = record({
  /** The picture. */
  banner: address,
  title: text,
  nativeId: text,
  config: record({
    bannerHeight: amount,
    /** Moves both the back button and the title down. */
    buttonPosition: number,
    textColor: color,
    /** Counted from the bottom edge. */
    textPositionTop: number,
    textPositionLeft: number,
  }),
});
