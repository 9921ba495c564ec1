import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { QueryProvider } from '@testing/queryClient';

import { useRawUserStore } from '@/session/user';

import { useCart, useCartStore } from '.';

const CHECK = { cardType: 'BOOK_APPOINTMENT', availableSlots: { '2026-01-05': {} } };
const asked: unknown[] = [];
/** The back end answers when this is over. */
let pause = Promise.resolve();

beforeEach(() => {
  asked.length = 0;
  useCartStore.getState().resetCart();
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true, id: '7', walletPoints: 250 } });
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async (input, init) => {
      asked.push(await new Request(input, init).json());
      await pause;
      // Null isn't false: the booking sheet would offer a call right away.
      return Response.json({ data: { ...CHECK, iaAvailable: null } });
    },
  });
});

const setCart = (cart: object) => act(() => useCartStore.getState().setCart({ cart }));

test('the wallet tells whether it is applied, also in a cart that says nothing of it', async () => {
  const { result } = await renderHook(() => useCart(), { wrapper: QueryProvider });
  expect(result.current.state.walletCallout).toEqual({ isApplied: false, isApplyingDiscount: false });
  await setCart({
    walletCallout: { title: 'Use ₹250', isApplied: false },
    appliedDiscount: { discount: { wallet: { isApplied: true } } },
  });
  await act(() => useCartStore.setState({ isDiscountBeingUpdated: true }));
  expect(result.current.state).toMatchObject({
    walletCallout: { title: 'Use ₹250', isApplied: true, isApplyingDiscount: true },
    walletPoints: 250,
  });
});

test('prescriptions are checked for whoever asks, while the cart holds something that needs one', async () => {
  const { result } = await renderHook(() => useCart({ callCheckPrescription: true }), { wrapper: QueryProvider });
  const bystander = await renderHook(() => useCart(), { wrapper: QueryProvider });
  expect(asked).toEqual([]);

  const { promise, resolve: goOn } = Promise.withResolvers<void>();
  pause = promise;
  await setCart({ rxStatus: { hasRx: true, rxCategories: ['is_hc', 'is_sc', 'is_hc'] } });
  expect(result.current.state.showCartAppointmentCardLoader).toBe(true);
  goOn();
  await waitFor(() => expect(result.current.state.checkPrescriptionData).toEqual(CHECK));
  expect(result.current.state).toMatchObject({
    transformedSlots: CHECK.availableSlots,
    showCartAppointmentCardLoader: false,
  });
  expect(bystander.result.current.state.checkPrescriptionData).toEqual(CHECK);
  expect(asked).toEqual([{ categories: ['is_hc', 'is_sc'], language: '' }]);

  await setCart({ rxStatus: { hasRx: false } });
  expect(result.current.state.checkPrescriptionData).toBeNull();
  await act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: false, id: '' } }));
  await setCart({ rxStatus: { hasRx: true } });
  expect(asked).toHaveLength(1);
});
