import { isEmptyObject } from 'es-toolkit';

import { amount, flag, list, orElse, record, type Shape } from '@/core/shape';

/** The data of a widget that is a row of cards. Empty cards are dropped before the card's shape fills in its defaults. */
export const sliderOf = <Card>(card: Shape<Card>) =>
  record({
    isFullWidth: orElse(flag, false),
    noOfSlidesInView: orElse(amount, 1),
    /** Factor on the width that `noOfSlidesInView` gives. */
    widthMultipier: orElse(amount, 1),
    sliderData: orElse(
      list((input) => (isEmptyObject(input) ? undefined : card(input))),
      [],
    ),
  });
