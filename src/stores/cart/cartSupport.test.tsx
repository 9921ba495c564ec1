import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import { CartProvider, startCart, useCartContext, useCartStore, useProgressInFront, useRecommendedCart } from '.';

let answer: object;
const asked = jest.fn();

beforeAll(startCart);
beforeEach(() => {
  asked.mockClear();
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true, id: '7' } });
  connectCore({
    fetch: async () => {
      asked();
      return Response.json(answer);
    },
  });
});

const setCart = (cart: object) => useCartStore.getState().setCart({ cart });

describe('the chosen slot', () => {
  async function chooseSlot() {
    setCart({ totalItems: 2, rxStatus: { hasPseudoRx: true } });
    const { result } = await renderHook(useCartContext, { wrapper: CartProvider });
    const choice = { date: 'Mon', slot: '10:00', category: ['skin', 'is_hc', 'skin'] };
    await act(() => result.current.actions.setBookSlotsData(choice));
    return result;
  }

  test('outlasts an empty choice, and changes of a cart that still needs a doctor', async () => {
    const result = await chooseSlot();
    await act(() => result.current.actions.setBookSlotsData({ language: 'Hindi' }));
    await act(() => setCart({ totalItems: 1, rxStatus: { hasRx: true } }));
    const request = { slot: '10:00', category: ['skin', 'is_hc'], language: 'English', user_id: '7' };
    expect(result.current.state.bookSlotsData).toMatchObject(request);
  });

  test('keeps its time, and is about the medicines that the cart holds now', async () => {
    const result = await chooseSlot();
    await act(() => setCart({ rxStatus: { hasRx: true, rxCategories: ['pcos', 'skin', 'pcos'] } }));
    expect(result.current.state.bookSlotsData).toMatchObject({ slot: '10:00', category: ['pcos', 'skin'] });
  });

  test.each([
    ['the medicine is taken out', () => setCart({ rxStatus: { hasRx: false } })],
    ['a short answer tells of an empty cart', () => setCart({ totalItems: 0 })],
    ['the order is placed', () => useCartStore.getState().resetCart()],
    ['the customer leaves', resetCustomer],
  ])('is forgotten when %s', async (_, happen) => {
    const result = await chooseSlot();
    await act(async () => happen());
    expect(result.current.state.bookSlotsData).toEqual({});
  });
});

test('recommendations follow a filled cart, and a medicine in it ends the choice to talk to a doctor', async () => {
  const KEY = ProtectedStorageAsync.keys.CART_TALK_TO_DOCTOR_NUDGE_SELECTED;
  await ProtectedStorageAsync.setItem(KEY, 'Yes');
  answer = { data: { cartTrustmarker: { displayText: 'Trusted' } } };
  const { result, rerender } = await renderHook(useRecommendedCart, {
    wrapper: QueryProvider,
    initialProps: { cartTotalItemCount: 0, rxStatus: {} },
  });
  await waitFor(() => expect(result.current[0].isNudgeSelected).toBe(true));
  expect(asked).not.toHaveBeenCalled();

  await rerender({ cartTotalItemCount: 1, rxStatus: { hasRx: true } });
  const cartRecommendations = { cartTrustmarker: { displayText: 'Trusted' }, talkToDoctorCallout: {} };
  await waitFor(() => expect(result.current[0]).toMatchObject({ cartRecommendations, isNudgeSelected: false }));
  expect(await ProtectedStorageAsync.getItem(KEY)).toBeFalsy();
});

test('a covered screen isn’t drawn while the cart changes, and catches up when it shows again', async () => {
  let isFocused = false;
  const listeners = new Set<() => void>();
  const addListener = (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const draw = jest.fn(useProgressInFront);
  const { result } = await renderHook(() => draw(), {
    wrapper: ({ children }) => (
      <NavigationContext value={{ isFocused: () => isFocused, addListener } as never}>{children}</NavigationContext>
    ),
  });
  draw.mockClear();
  await act(() =>
    useCartStore.setState({ isCartUpdating: true, itemBeingUpdated: 'ZV1006', itemsBeingUpdated: ['ZV1006'] }),
  );
  expect(draw).not.toHaveBeenCalled();

  isFocused = true;
  await act(() => listeners.forEach((tell) => tell()));
  expect(result.current).toMatchObject({ isCartUpdating: true, itemBeingUpdated: 'ZV1006' });

  await act(() => useCartStore.getState().resetCart());
  draw.mockClear();
  isFocused = false;
  await act(() => listeners.forEach((tell) => tell()));
  expect(draw).not.toHaveBeenCalled();
});
