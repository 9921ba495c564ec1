/** What the customer did on the product page before the sheet opened, as events and the back end know it. */
export const SUGGESTION_OCCASIONS = {
  ADD_TO_CART: { source: 'ATC BottomSheet', int_cmp: 'ATC_BS' },
  BUY_NOW: { source: 'BN ATC Bottom Sheet', int_cmp: 'BN_ATC_BS' },
  NOTIFY_ME: { source: 'Notify Me Bottom Sheet', int_cmp: 'NOTIFY_ME_BS' },
} as const;
