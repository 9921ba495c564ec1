/*
 * Requests the free slots for some categories on behalf of the stored user. A good answer also
 * updates the shared `IAContext`, while a failure goes to the error toast and resolves to
 * `undefined`. The loading flag covers the request in both cases.
 */
import { use } from 'react';

import { getCurrentBrand } from '@/config/brand';
import { useRawUserStore } from '@/session/user';
import { IAContext, requestSlots, type SlotsResponse } from '@/stores/appointments';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { useBusy } from './useBusy';

const MINUTES_OF_A_TIME_RANGE = 30;

async function fetchSlots(category: readonly string[]): Promise<SlotsResponse> {
  const { email, phoneNumber: phone } = useRawUserStore.getState().user;
  const slots = await requestSlots({
    grouping_length: MINUTES_OF_A_TIME_RANGE,
    category,
    brand: getCurrentBrand(),
    source: 'DA',
    email,
    phone,
    language: '',
  });
  // An empty answer is turned into an error so that it takes the same path as a failed request.
  if (!slots) throw new Error('The answer holds no slots.');
  return slots;
}

/** The doctors' free slots. Each answer also tells the app whether a doctor would call right now. */
export function useGetSlots() {
  const { setIsIAAvailable } = use(IAContext).actions;
  const [isGetSlotsLoading, whileLoading] = useBusy();

  /** Resolves to nothing after a failure. */
  const handleGetSlots = (category: readonly string[]): Promise<SlotsResponse | undefined> =>
    whileLoading(fetchSlots(category)).then(
      (slots) => {
        // The context is set before the slots are handed on. After a failure it keeps its earlier
        // value.
        setIsIAAvailable(slots.isIAAvailable);
        return slots;
      },
      (error: unknown): undefined => {
        apiErrorToastAndEvent({ error });
      },
    );

  return { state: { isGetSlotsLoading }, actions: { handleGetSlots } };
}
