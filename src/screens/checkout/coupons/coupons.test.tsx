import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen as open } from '@testing/openScreen';

import { useAppConfigStore } from '@/config/appConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ApplyDiscount } from '@/shared/checkout/ApplyDiscount';
import { onAddToCartV2, useCart, useCartStore } from '@/stores/cart';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERA } from '../../../../backend/data/people.ts';

// The screens around the coupons are other features'.
jest.mock('../../cart/routes', () => ({ routes: [{ name: 'Cart', getComponent: () => mockCart }] }));
jest.mock('../../wallet/routes', () => ({ routes: [{ name: 'WalletPayments', getComponent: () => () => null }] }));
const mockCart = function Cart() {
  const { state, actions } = useCart();
  return <ApplyDiscount dynamicState={state} actions={actions} discountedText={state.discountText} />;
};

const LIST = '/portal/offers/cart';
const APPLY = '/portal/cart/apply-discount';
const REMOVE = '/portal/cart/remove-discount';

let app: MountedApp;

const see = (text: string) => app.until(() => screen.getByText(text));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Coupon code'), code);
const entryButton = () => screen.getByTestId('couponEntryCta');
const asked = (path: string) => app.standIn.requests.filter((request) => request.path === path).length;
const atRest = () => app.until(() => expect(useCartStore.getState().isDiscountBeingUpdated).toBe(false));

async function openCart(): Promise<void> {
  app = await mountApp({ customer: MEERA });
  await act(async () => void onAddToCartV2({ product: { sku: 'ZV1001' } }));
  await app.until(() => expect(useCartStore.getState().cart.totalItems).toBe(1));
  await open('Cart');
}

async function openCoupons(): Promise<void> {
  await see('Apply Coupon');
  await press('Apply Coupon');
  await see('Offers for you');
}

test('a coupon from the list is sent once and closes the screen; a removal that failed can be repeated', async () => {
  await openCart();
  await openCoupons();
  const codes = screen.getAllByTestId('availableCouponCode').map(({ children }) => children[0]);
  expect(codes).toEqual(['CARE10', 'WALLET50', 'CARE600', 'CARE50', 'CARE100', 'CARE200']);
  await fireEvent.press(screen.getByLabelText('Apply CARE600'));

  app.standIn.faults.set({ path: APPLY, kind: 'slow', delay: 500 });
  const button = screen.getByLabelText('Apply CARE10');
  await fireEvent.press(button);
  await fireEvent.press(button);
  await see("'CARE10' applied");
  expect([app.stack(), asked(APPLY)]).toEqual([['Root', 'Cart'], 1]);
  expect(await propertiesOf(EVENT_MAP.COUPON_CODE)).toMatchObject([
    { 'Coupon Code': 'CARE10', Number: 1, 'Interaction Type': 'tap', isFailed: false },
  ]);

  app.standIn.faults.set({ path: REMOVE, kind: 'failing' });
  await press('REMOVE');
  await atRest();
  app.standIn.faults.clear();
  await press('REMOVE');
  await see('Apply Coupon');
});

test('a coupon without an answer keeps nobody on the page', async () => {
  await openCart();
  await openCoupons();
  app.standIn.faults.set({ path: APPLY, kind: 'silent' });
  await fireEvent.press(screen.getByLabelText('Apply CARE10'));
  await app.pass(1000);
  expect(screen.getByTestId('modal')).toBeOnTheScreen();
  await app.pass(8000);
  expect(screen.queryByTestId('modal')).toBeNull();
});

test('a refused code tells why and blocks no other; each listed code in the entry is reported meanwhile', async () => {
  await openCart();
  await openCoupons();
  expect(entryButton()).toBeDisabled();
  await type('SUMMER25');
  await fireEvent.press(entryButton());
  await atRest();
  expect(screen.getByTestId('couponRefusal')).toHaveTextContent('This coupon has expired.');
  expect(screen.getAllByText('This coupon has expired.')).toHaveLength(1);
  expect(entryButton()).toHaveTextContent('REMOVE');

  await type('CARE10');
  expect(entryButton()).toHaveTextContent('APPLY');
  await type('CARE600');
  await fireEvent.press(entryButton());
  await atRest();
  expect(await propertiesOf(EVENT_MAP.COUPON_CODE)).toMatchObject([
    { 'Coupon Code': 'CARE10', Number: 1, 'Interaction Type': 'input', isFailed: true },
    { 'Coupon Code': 'CARE600', Number: 3, 'Interaction Type': 'input', isFailed: true },
  ]);

  await type('care600');
  await fireEvent.press(entryButton());
  await atRest();
  expect([screen.getByLabelText('Coupon code').props.value, screen.queryByTestId('couponRefusal')]).toEqual([
    'care600',
    null,
  ]);

  await fireEvent.press(screen.getByLabelText('Back'));
  await openCoupons();
  expect(asked(LIST)).toBe(2);
  await fireEvent.press(entryButton());
  await atRest();
  expect([asked(REMOVE), screen.getByLabelText('Coupon code').props.value]).toEqual([1, '']);
});

test('with the old wallet the status is read from the cart’s message, and the opener hears of no closing', async () => {
  await openCart();
  const setShowWalletPoints = jest.fn();
  const { appConfig } = useAppConfigStore.getState();
  await act(async () => useAppConfigStore.setState({ appConfig: { ...appConfig, enableNewWallet: false } }));
  await open('ApplyCouponCode', { couponMethodProps: { setShowWalletPoints } });
  await see('Offers for you');

  const discount = { coupon: { isApplied: true, value: 'OLD5' } };
  const answer = (type: 'warning' | 'success') =>
    act(async () =>
      useCartStore
        .getState()
        .setCart({ cart: { appliedDiscount: { discount, message: { type, label: 'Too late' } } } }),
    );
  await answer('warning');
  expect(screen.getByTestId('couponRefusal')).toHaveTextContent('Too late');
  await answer('success');
  await app.until(() => expect(app.stack()).toEqual(['Root', 'Cart']));
  expect(setShowWalletPoints).not.toHaveBeenCalled();
});

test('without the list a typed code still works, also where a link put texts in the place of callbacks', async () => {
  await openCart();
  app.standIn.faults.set({ path: LIST, kind: 'failing' });
  await open('ApplyCouponCode', { setCouponCodeValue: 'x', couponMethodProps: { setShowWalletPoints: 'x' } });
  await app.until(() => expect(asked(LIST)).toBe(1));
  await app.pass(1000);
  expect(screen.queryByText(/went wrong|Try again/)).toBeNull();
  await type('CARE10');
  await fireEvent(screen.getByLabelText('Coupon code'), 'submitEditing');
  expect(asked(APPLY)).toBe(0);
  await fireEvent.press(entryButton());
  await see("'CARE10' applied");
  expect(await propertiesOf(EVENT_MAP.COUPON_CODE)).toEqual([]);
});

test('a top-up leads to the wallet and leaves the cart alone; the opener hears of list and closing', async () => {
  await openCart();
  const [setAvailableCoupons, setShowWalletPoints] = [jest.fn(), jest.fn()];
  await open('ApplyCouponCode', { setAvailableCoupons, couponMethodProps: { setShowWalletPoints } });
  await see('ADD MONEY');
  await press('ADD MONEY');
  expect(app.route()).toMatchObject({
    name: 'WalletPayments',
    params: { amount: 1000, successScreen: 'PaymentInterstitial', successScreenParams: { forceFetchCart: true } },
  });
  expect(await propertiesOf(EVENT_MAP.WALLET_PAY_CLICKED)).toMatchObject([
    { amount: 1000, bonus: 50, Source: 'Checkout' },
  ]);
  expect([asked(APPLY), setAvailableCoupons.mock.calls.length, setShowWalletPoints.mock.calls.length]).toEqual([
    0, 1, 0,
  ]);

  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  expect([app.stack(), setShowWalletPoints.mock.calls.length]).toEqual([['Root', 'Cart'], 1]);
});
