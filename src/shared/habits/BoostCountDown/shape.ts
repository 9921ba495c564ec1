import { address, amount, color, record, text } from '@/core/shape';

export const boostTimer = record({
  text,
  icon: address,
  /** The milliseconds that are left. */
  timer: amount,
  background: color,
  color,
  borderColor: color,
});
