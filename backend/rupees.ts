/** "₹1207", as the app itself writes a sum, and "-₹290" for what is taken off. */
export const rupees = (amount: number): string =>
  `${amount < 0 ? '-' : ''}₹${Math.abs(amount).toFixed(Number.isInteger(amount) ? 0 : 2)}`;
