import { useEffect, useEffectEvent } from 'react';

import { getCurrentBrand } from '@/config/brand';

import { useCheckPrescription } from '../useCheckPrescription';
import { useGetSlotsData } from '../useGetSlotsData';
import { CART, CHECK_PRESCRIPTION, GET_SLOTS } from './constants';
import type { AppointmentSheetOptions } from './types';

/** The cart brings its own slots, also while it has none yet. */
function sourceOf({ slotsFromExternalSource, fetchSlotsUsing, fromScreen }: AppointmentSheetOptions) {
  if (slotsFromExternalSource) return undefined;
  return fetchSlotsUsing ?? (fromScreen === CART ? undefined : GET_SLOTS);
}

/** The slots that a sheet offers, fetched once they are wanted and again for other categories. */
export function useSheetSlots(options: AppointmentSheetOptions, categories: readonly string[], isWanted: boolean) {
  const [doctors, { getSlotsData }] = useGetSlotsData();
  const [check, { checkPrescription }] = useCheckPrescription();
  const source = sourceOf(options);

  function fetchSlots({ showToast = true } = {}): void {
    if (source === CHECK_PRESCRIPTION) void checkPrescription(categories);
    if (source === GET_SLOTS) {
      void getSlotsData({ category: categories, brand: getCurrentBrand(), language: '' }, { showToast });
    }
    if (!source) options.refreshExternalSource?.();
  }

  const question = isWanted && source ? categories.join() : null;
  const ask = useEffectEvent(fetchSlots);
  useEffect(() => {
    if (question !== null) ask();
  }, [question]);

  const isByCheck = source === CHECK_PRESCRIPTION;
  return {
    slots: options.slotsFromExternalSource ?? (isByCheck ? check.transformedSlots : doctors.normalizedSlots),
    isFetching: doctors.isLoading || check.isLoadingCheckPrescriptionData,
    hasFailed: doctors.hasFailed,
    // Off between two bookings, so that the sheet opens on the instant call again.
    isIaAvailable:
      isWanted && Boolean(isByCheck ? check.checkPrescriptionData?.iaAvailable : doctors.slotData?.isIAAvailable),
    fetchSlots,
  };
}
