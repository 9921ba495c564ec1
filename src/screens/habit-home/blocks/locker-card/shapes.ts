import { address, color, filledText, flag, list, number, orElse, record, text } from '@/core/shape';

/** It may hold simple markup. */
const line = { text, variant: filledText };

export const lockerRow = record({
  id: text,
  title: record({ ...line, color }),
  amount: record({ ...line, color }),
  /** It ends in an arrow that tells whether its group is open. */
  isHeader: flag,
  images: record({ arrowUp: address, arrowDown: address }),
});

export const lockerGroup = record({ id: text, header: lockerRow, data: orElse(list(lockerRow), []) });

export const lockerCard = record({
  title: record({ ...line, image: address }),
  subTitle: record(line),
  data: orElse(list(lockerGroup), []),
  /** In steps of the theme's sizes. */
  stylesConfig: record({ marginTop: number }),
});
