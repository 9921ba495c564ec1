/*
 * Tests the two step functions as tables, without screens or stores. Each row changes a few fields
 * of a visit that is ready to go on and names the step expected, so the first, empty row shows the
 * way when nothing stands against it.
 */
import { type ICheckoutVisit, type IPaymentVisit, leave, stepOfCheckout, stepOfPayment } from './nextStep';

const [WAIT, FAIL] = [{ kind: 'wait' }, { kind: 'fail' }];
const requiredFields = { phoneNumberRequired: true };
/**
 * Everything here lets the customer pass; a row needs to name only what differs.
 */
const READY = {
  customer: 'loggedIn',
  fetches: 'done',
  isCartBusy: false,
  isAddressLoading: false,
  selectedAddressId: 'work',
  requiredFields,
} as const;

const consultation = { slotsAvailable: 'NA' };
const HERE = 'CheckoutInterstitial';

// Rows with several fields fix the precedence: a guest leaves while fetches still run, a failure
// or a wait comes before an empty list, and without address and product the address form comes
// before the cart.
test.each<[Partial<ICheckoutVisit>, object]>([
  [{}, leave('PaymentInterstitial', { ...consultation, fromScreen: HERE })],
  [{ customer: 'unknown' }, WAIT],
  [
    { customer: 'guest', fetches: 'running' },
    leave('Auth', { signUpNavigationRoute: HERE, loginNavigationRoute: HERE }),
  ],
  [{ fetches: 'running', addressCount: 0 }, WAIT],
  [{ fetches: 'failed', addressCount: 0 }, FAIL],
  [{ isCartBusy: true, itemCount: 0 }, WAIT],
  [{ isAddressLoading: true, addressCount: 0 }, WAIT],
  [{ itemCount: 0 }, leave('Cart')],
  [
    { addressCount: 0, itemCount: 0, selectedAddressId: '' },
    leave('CheckoutAddressNew', { addressId: '', requiredFields, isPaymentAddressSet: true, ...consultation }),
  ],
])('the way into the checkout, given %j', (given, step) => {
  // `given` is spread last so that it overrides the defaults.
  const visit = { ...READY, addressCount: 2, itemCount: 1, isPaymentAddressSet: true, consultation, ...given };
  expect(stepOfCheckout(visit)).toEqual(step);
});

const params = { couponCodeValue: 'CARE10' };
const SELECT = { kind: 'selectAddress', id: 'home' };

// A list of null waits, an empty one leads to the form. An id missing from the list, such as
// 'deleted', counts as no selection.
test.each<[Partial<IPaymentVisit>, object]>([
  [{}, leave('CheckoutPayment', params)],
  [{ customer: 'unknown' }, WAIT],
  [{ customer: 'guest', fetches: 'running' }, leave(HERE)],
  [{ fetches: 'running' }, WAIT],
  [{ fetches: 'failed' }, FAIL],
  [{ isCartBusy: true }, WAIT],
  [{ isAddressLoading: true }, WAIT],
  [{ isEligibilityKnown: false }, WAIT],
  [{ ownAddressIds: null, selectedAddressId: null, fetches: 'running' }, WAIT],
  [
    { ownAddressIds: [], selectedAddressId: '', fetches: 'running' },
    leave('CheckoutAddressNew', { addressId: '', requiredFields }),
  ],
  [{ selectedAddressId: '' }, SELECT],
  [{ selectedAddressId: 'deleted' }, SELECT],
  [{ selectedAddressId: '', hasSelectionBeenTried: true, fetches: 'running' }, WAIT],
])('the way to the payment, given %j', (given, step) => {
  // The selected 'work' is not the first id, so a row expecting 'home' proves that the first one
  // is chosen.
  const known = { ownAddressIds: ['home', 'work'], hasSelectionBeenTried: false, isEligibilityKnown: true, params };
  expect(stepOfPayment({ ...READY, ...known, ...given })).toEqual(step);
});
