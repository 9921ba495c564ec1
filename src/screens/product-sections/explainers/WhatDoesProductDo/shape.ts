/*
 * Describes one timeline card; the view derives its props from this record.
 */
import { address, color, flag, record, text } from '@/core/shape';

export const timelineCard = record({
  id: text,
  image: address,
  title: text,
  text,
  duration: text,
  isDisplayLeftDashedView: flag,
  isDisplayRightDashedView: flag,
  dashedColor: color,
});
