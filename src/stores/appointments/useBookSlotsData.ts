/*
 * Books a consultation for the stored user and keeps the outcome as state for the views. A call
 * merges a base body, a web view marker and the caller's own fields, hands the result to
 * `bookAppointment`, and returns the attempt as well as recording it, so a caller can act on it
 * without waiting for a render.
 */
import { useCallback, useState } from 'react';

import type { IChange } from '@/session/changes';
import { type UserRecord, useRawUserStore } from '@/session/user';

import { bookAppointment } from './appointmentChanges';
import type { BookedAppointment } from './appointmentRecords';
import type { BookingAttempt } from './consultFailures';
import { CONSULTATION_MODE } from './consultRequests';

const baseBody = ({ id, firstName, lastName, email, phoneNumber }: UserRecord) => ({
  mode: CONSULTATION_MODE,
  patientName: `${firstName} ${lastName}`,
  source_id: 'website',
  user_id: id,
  primary_source: '',
  secondary_source: '',
  doctor_id: '',
  FU_ques: { category: '', hairCondition: '', anything_else: '', age: '', weight: '', height: '' },
  recommended_products: [],
  source: 'DA',
  email,
  phone: phoneNumber,
});

/** Books for the booking sheet. `bookData` only ever holds an appointment that the back end has booked. */
export function useBookSlotsData({ isUsedInWebView = false } = {}) {
  const [bookData, setBookData] = useState<BookedAppointment>();
  const [bookError, setBookError] = useState(false);
  const [isBookSlotInProgress, setIsInProgress] = useState(false);

  // Owners may run it from effects that depend on it.
  const onBookSlot = useCallback(
    async (extra: object = {}, prepare?: IChange['prepare']): Promise<BookingAttempt> => {
      setIsInProgress(true);
      // Later spreads win, so `extra` can replace any field before it, such as the blank
      // `doctor_id`. The user is read at the moment of the call, so the callback needs no user
      // among its dependencies.
      const body = { ...baseBody(useRawUserStore.getState().user), ...(isUsedInWebView && { app: 1 }), ...extra };
      const attempt = await bookAppointment(body, prepare);
      // An attempt of another kind leaves the appointment of an earlier success in place.
      if (attempt.kind === 'accepted') setBookData(attempt.appointment);
      else setBookError(true);
      setIsInProgress(false);
      return attempt;
    },
    [isUsedInWebView],
  );

  return [{ bookData, bookError, isBookSlotInProgress }, { onBookSlot }] as const;
}
