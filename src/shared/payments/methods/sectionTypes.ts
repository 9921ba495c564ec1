export const PAYMENT_SECTION_TYPES = {
  SOLO: 'solo',
  COMPOUND: 'compound',
  BNPL: 'BNPL',
  CARD: 'CARD',
  CRED: 'CRED',
  CASH_ON_DELIVERY: 'CASH_ON_DELIVERY',
  LAZYPAY: 'LAZYPAY',
  NET_BANKING: 'NET_BANKING',
  NO_COST_EMI: 'NO_COST_EMI',
  SIMPLPAYIN3: 'SIMPLPAYIN3',
  UPI: 'UPI',
  PARTIAL_COD: 'PARTIAL_COD',
  PLACE_ORDER: 'Place Order',
} as const;

/** The `paymentType` of the list on an order's payment page. */
export const ORDER_PAGE = 'Payment';
