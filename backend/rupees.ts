/** "₹1,207", and "-₹290" for what is taken off. */
export const rupees = (amount: number): string =>
  `${amount < 0 ? '-' : ''}₹${Math.abs(amount).toLocaleString('en-IN', { minimumFractionDigits: Number.isInteger(amount) ? 0 : 2 })}`;
