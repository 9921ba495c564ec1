import type { ICardSettings } from '@/shared/payments/cards';

import type { IEmiBank } from '../CreditAndDebitCard';

/** Months. */
export const USUAL_TENURE = 3;
const USUAL_MINIMUM = '3000';

/** A bank with a minimum is asked for that alone; one whose minimum is 0 or empty, for its maximum. */
export function banksOffered(banks: readonly IEmiBank[], amount: number | string = ''): IEmiBank[] {
  const rupees = Number.parseInt(String(amount), 10);
  return banks.filter(({ minimumAmount = USUAL_MINIMUM, maximumAmount }) => {
    if (Number(minimumAmount)) return rupees >= Number(minimumAmount);
    return !Number(maximumAmount) || rupees <= Number(maximumAmount);
  });
}

/** Puts the monthly instalment and the number of months into the texts. */
export function fillCallout(
  callout: ICardSettings['callout'],
  amount: number | string | undefined,
  emiTenure: number,
): ICardSettings['callout'] {
  const months = emiTenure || USUAL_TENURE;
  const instalment = String(Math.round(Number(amount) / months) || '');
  const calloutData = callout?.calloutData?.map((item) => ({
    ...item,
    text: item.text?.replace('__AMOUNT__', instalment).replace('__MONTHS__', String(months)),
  }));
  return { ...callout, calloutData };
}
