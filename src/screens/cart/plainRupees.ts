/** Without grouping, and with paise only where there are some. */
export const plainAmount = (amount: number): string => amount.toFixed(2).replace(/\.00$/, '');

export const plainRupees = (amount: number): string => `₹${plainAmount(amount)}`;
