import { address, amount, color, flag, provided, record, text } from '@/core/shape';

export const swipeToBookCard = provided(
  record({
    shouldShow: flag,
    /** A tag on the card's upper edge. */
    label: text,
    title: text,
    subtext: text,
    bannerImage: address,
    bannerBgColor: color,
    /** Gives the card its colour when it has none of its own. */
    category: text,
    CTALabel: text,
    /** How far a swipe must go, in per cent of the rail. */
    threshold: amount,
  }),
  ({ shouldShow }) => shouldShow !== false,
);
