import { useState } from 'react';

import { addPrescribedProducts } from '@/stores/cart';

/** Puts a consultation's prescribed products into the cart. The customer reads of a failure. */
export function useAddProductsFromAppointmentId() {
  const [outcome, setOutcome] = useState<'added' | 'failed'>();

  async function addProductsFromAppointmentId(appointmentId: string, doctor = true): Promise<void> {
    setOutcome((await addPrescribedProducts(appointmentId, doctor)) ? 'added' : 'failed');
  }

  return [
    { rxDataUpdated: outcome === 'added', hasFailed: outcome === 'failed' },
    { addProductsFromAppointmentId },
  ] as const;
}
