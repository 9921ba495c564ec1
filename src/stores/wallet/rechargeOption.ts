import { address, color, flag, identifier, number, record, type Shaped, text } from '@/core/shape';

/** A ready-made amount to put into the wallet. */
export const rechargeOption = record({
  id: identifier,
  amount: number,
  bonus: number,
  isSelected: flag,
  /** Both with simple markup. */
  primaryText: text,
  secondaryText: text,
  cashback: text,
  /** The strip above an option that the shop would like chosen, and its icon. */
  recommendedText: text,
  image: address,
  primaryTextColor: color,
  secondaryTextColor: color,
  secondaryTextopacity: number,
  cashbackBg: color,
  cashbackTextColor: color,
});
export type IRechargeOption = Shaped<typeof rechargeOption>;
