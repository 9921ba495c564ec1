import { address, color, flag, number, record, text } from '@/core/shape';

/** The bar, as a page describes it. */
export const progressAnimation = record({
  type: text,
  value: number,
  isForTreatmentMilestones: flag,
  backGroundColor: color,
  barColor: color,
  image: address,
  textOnIcon: text,
  icon: address,
  iconPositionOffset: number,
});
