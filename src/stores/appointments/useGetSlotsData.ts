import { useCallback } from 'react';

import { API_URL } from '@/config/apiUrl';
import { useRawUserStore } from '@/session/user';

import { reportConsultFailure } from './consultFailures';
import { requestSlots } from './consultRequests';
import { mapSlots, type SlotsResponse } from './slotRecords';
import { useLatestAnswer } from './useLatestAnswer';

const MINUTES_OF_A_TIME_RANGE = 30;

/** The doctors' free slots. */
export function useGetSlotsData() {
  const { data: slotData, isLoading, hasFailed, ask } = useLatestAnswer<SlotsResponse>();

  // Owners run it from effects that depend on it.
  const getSlotsData = useCallback(
    async (extra: object = {}, { showToast = true } = {}): Promise<void> => {
      const { email, phoneNumber: phone } = useRawUserStore.getState().user;
      const body = { grouping_length: MINUTES_OF_A_TIME_RANGE, source: 'DA', email, phone, ...extra };
      await ask(requestSlots(body), (error) => reportConsultFailure({ error, api: API_URL.GET_SLOTS, showToast }));
    },
    [ask],
  );

  const state = {
    slotData,
    isLoading,
    hasFailed,
    /** Of any expert. */
    normalizedSlots: mapSlots(slotData),
    /** Of the doctor whom the customer saw last. */
    normalizedSlotsLsd: mapSlots(slotData, true),
  };
  return [state, { getSlotsData }] as const;
}
