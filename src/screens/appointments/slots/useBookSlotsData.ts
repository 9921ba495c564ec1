/*
 * Books the picker's choice and keeps the result as an outcome that a screen can render, starting
 * from `NO_OUTCOME`.
 */
import { useState } from 'react';

import { NO_OUTCOME, toBookingOutcome } from './bookingOutcome';
import { type IBooking, useBookAppointment } from './useBookAppointment';

interface IChoice extends Pick<IBooking, 'date' | 'slot' | 'categories' | 'language' | 'fu_ques'> {
  doctorId?: string;
  isIA?: boolean;
}

/** Books what `SlotsComponent` has handed to its host. */
export function useBookSlotsData() {
  const [{ isLoading: isBookSlotInProgress }, { bookAppointment }] = useBookAppointment();
  const [bookData, setBookData] = useState(NO_OUTCOME);

  // Renames `doctorId` and `isIA` to the request's names and passes the rest on. A failed booking
  // arrives as `undefined` and is still stored as an outcome, so this does not reject for it.
  async function bookSlotsData({ doctorId, isIA, ...choice }: IChoice = {}): Promise<void> {
    setBookData(toBookingOutcome(await bookAppointment({ ...choice, doctor_id: doctorId, immediate: isIA })));
  }

  return { state: { bookData, isBookSlotInProgress }, actions: { bookSlotsData } };
}
