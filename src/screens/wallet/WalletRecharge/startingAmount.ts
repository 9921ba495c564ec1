import { converted, record, text } from '@/core/shape';

import type { ITopUpPage } from '../top-up/pageShape';

/** An amount counts when it begins with a number. The field says what else is wrong with it. */
export const rechargeParams = record({
  rechargeAmount: converted(text, (amount) => (Number.isNaN(Number.parseFloat(amount)) ? undefined : amount)),
});

/** What the opener asks for, else the option that the shop has chosen, else its default. */
export function startingAmount(rechargeAmount: string, { rechargeData, inputField }: ITopUpPage = {}): string {
  const chosen = rechargeData?.list?.find(({ isSelected }) => isSelected);
  return rechargeAmount || String(chosen?.amount ?? inputField?.defaultValue ?? '');
}
