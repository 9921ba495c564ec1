/**
 * Bare screens, so that the pay engine alone is tried. A test file puts them in the place of the real ones:
 * `jest.mock('@/screens/payments/routes', () => require('@testing/barePayRoutes'))`.
 */
export const routes = [
  ...['CheckoutPayment', 'CardPayment'].map((name) => ({
    name,
    getComponent: () => (require('./payScreen') as typeof import('./payScreen')).PayScreen,
  })),
  ...['PaymentLoading', 'CredPay', 'OrderProcessing'].map((name) => ({ name, getComponent: () => () => null })),
];
