import { useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';
import { flag, record } from '@/core/shape';
import { fetchCart } from '@/stores/cart';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

export const PRODUCTS_NOT_ADDED = 'We could not add the prescribed products to your cart.';

const addition = record({ success: flag });

/** Has the back end put a consultation's prescribed products into the cart. The caller tells of a failure. */
export function useAddProductsFromAppointmentId() {
  const [outcome, setOutcome] = useState<'added' | 'failed'>();

  async function addProductsFromAppointmentId(appointment_id: string, doctor = true): Promise<void> {
    const isAdded = await postResource(API_URL.ADD_PRODUCTS_FROM_APPOINTMENT_ID, { appointment_id, doctor })
      .then(({ data }) => {
        if (!addition(data)?.success) throw new Error('The prescribed products were not added.');
        return true;
      })
      .catch((error: unknown) => apiErrorToastAndEvent({ error }));
    if (isAdded) void fetchCart();
    setOutcome(isAdded ? 'added' : 'failed');
  }

  return [
    { rxDataUpdated: outcome === 'added', hasFailed: outcome === 'failed' },
    { addProductsFromAppointmentId },
  ] as const;
}
