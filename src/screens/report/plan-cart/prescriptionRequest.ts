import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { postResource, readFailure } from '@/core/http';
import { address, anyRecord, filledText, openRecord, orElse, type Shaped } from '@/core/shape';
import { analytics, EVENT_MAP } from '@/utils/analytics';

export const PRESCRIPTION_UNREADABLE = 'Something went wrong while fetching user prescription details!';
export const NOT_THE_PATIENT = 'No prescription exists for this user';

/** The doctor's card and the preview read the other fields. */
export const prescriptionRecord = openRecord({
  prescription: orElse(openRecord({ referenceNo: filledText, userId: filledText, pdfUrl: address }), {}),
  doctor: anyRecord,
});
export type IPrescription = Shaped<typeof prescriptionRecord>;

/** "unknown": the back end has no prescription for the token. */
export type PrescriptionLookup = 'pending' | 'failed' | 'unknown' | IPrescription;

export const parseAppointmentID = (referenceNo = ''): string | undefined => referenceNo.split('-')[2];

async function fetchPrescription(scheduleToken: string): Promise<IPrescription | 'unknown'> {
  try {
    const { status, data } = await postResource(API_URL.GET_PRESCRIPTION, { scheduleToken });
    return status ? (prescriptionRecord(data) ?? { prescription: {} }) : 'unknown';
  } catch (error) {
    const { message, answer, hasCustomerLeft } = readFailure(error);
    if (!hasCustomerLeft) {
      logError({ name: 'RX_CART_APP_ERROR', message });
      analytics.trigger(EVENT_MAP.GET_PRESCRIPTION_FAILED, { ...answer, scheduleToken });
    }
    throw error;
  }
}

/** Asked once for a visit. Anybody who has the token is answered: the caller checks whose prescription it is. */
export function usePrescription(scheduleToken: string, { isAsking = true } = {}) {
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['prescription', scheduleToken],
    queryFn: () => fetchPrescription(scheduleToken),
    enabled: isAsking && scheduleToken !== '',
    staleTime: Infinity,
    gcTime: 0,
  });
  const lookup: PrescriptionLookup = data ?? (isError && !isFetching ? 'failed' : 'pending');
  return { lookup, lookAgain: () => void refetch() };
}
