export interface IBonusTier {
  /** Both count, and only together: a tier that lacks one covers every amount. */
  lowerLimit?: number;
  upperLimit?: number;
  /** "PERCENT"; anything else is a flat bonus. */
  bonusType?: string;
  bonusValue?: number;
}

const USUAL_MAXIMUM = 10_000;

export const maximumAmount = (tiers?: readonly IBonusTier[]): number => tiers?.at(-1)?.upperLimit || USUAL_MAXIMUM;

/** What the wallet gets for `amount`, bonus included. The back end rounds the same way, also where that gives a rupee more. */
export function calculateBonus(amount: number, tiers: readonly (IBonusTier | null | undefined)[]): number {
  let total = amount;
  for (const tier of tiers) {
    const { lowerLimit, upperLimit, bonusType, bonusValue = 0 } = tier ?? {};
    if (lowerLimit && upperLimit && (total < lowerLimit || total > upperLimit)) continue;
    if (bonusType === 'PERCENT') return total + Math.ceil(total * (bonusValue / 100));
    total += bonusValue;
  }
  return total;
}

interface IAmountCheck {
  amount?: string;
  upperLimit?: number;
  setErrorText?: (text: string) => void;
  setIsDisabled?: (isDisabled: boolean) => void;
}

/** A wrong amount turns the button off. No amount yet is nothing to complain about. */
export function isValid({
  amount = '',
  upperLimit = USUAL_MAXIMUM,
  setErrorText,
  setIsDisabled,
}: IAmountCheck): boolean {
  function refuse(message?: string): false {
    if (message) setErrorText?.(message);
    setIsDisabled?.(true);
    return false;
  }
  if (Number(amount) <= 0) return refuse();
  if (!/^\d+$/.test(amount)) return refuse('Entered amount should only contain digits');
  if (Number(amount) > upperLimit) return refuse(`Entered amount should be less than or equals to ${upperLimit}`);
  return true;
}

interface IAmountEntry extends Pick<IAmountCheck, 'setErrorText' | 'setIsDisabled'> {
  tiers?: readonly IBonusTier[];
}

/** Checks an amount that has come into the field, and tells what will be credited: 0 for one that can't be paid. */
export function acceptAmount(amount: string, { tiers = [], setErrorText, setIsDisabled }: IAmountEntry): number {
  if (!isValid({ amount, upperLimit: maximumAmount(tiers), setErrorText, setIsDisabled })) return 0;
  setErrorText?.('');
  setIsDisabled?.(false);
  return calculateBonus(Number(amount), tiers);
}

/** Empty when there is nothing to pay. */
export const amountToPay = (entered: string): string => entered.replace(/^0+/, '');
