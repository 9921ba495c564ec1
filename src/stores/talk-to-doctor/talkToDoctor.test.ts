import { act, renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { resetCustomer } from '@/session/customer';

import { CLEAR, startTalkToDoctor, useCartTalkToDoctorNudgeSelection } from '.';

const openCart = async () => {
  const { result } = await renderHook(() => useCartTalkToDoctorNudgeSelection({ coupon: { value: 'HAIR10' } }));
  await act(() => result.current[1].setInitialNudgeSelection());
  return result;
};
const isChosenInNewCart = async () => (await openCart()).current[0].isNudgeSelected;

test('the choice outlives the cart, and only the customer taking it back is an event', async () => {
  const cart = await openCart();
  await act(() => cart.current[1].setNudgeSelection());
  expect(cart.current[0]).toEqual({ isNudgeSelected: true, isSelectingNudge: false });
  expect(await isChosenInNewCart()).toBe(true);

  await act(() => cart.current[1].removeNudgeSelection(CLEAR));
  expect(await isChosenInNewCart()).toBe(false);
  await act(() => cart.current[1].removeNudgeSelection());
  expect(await takeEvents()).toEqual(
    ['Yes', 'No'].map((opted) => ['Talk To Doctor Opted', { opted, source: 'Cart', couponCodeValue: 'HAIR10' }]),
  );
});

test('the next customer has not chosen', async () => {
  startTalkToDoctor();
  const cart = await openCart();
  await act(() => cart.current[1].setNudgeSelection());
  await resetCustomer();
  expect(await isChosenInNewCart()).toBe(false);
});
