import { useEffect, useEffectEvent } from 'react';

import { useAppointmentDetails } from '@/stores/appointments';

import type { useFutureAppointment } from './useFutureAppointment';

interface IChosenSlot extends ReturnType<typeof useFutureAppointment> {
  isSlotChosen: boolean;
  isLoggedIn: boolean;
}

/** Looks up the appointment of a customer who chose a slot, and tells the rest of the app of it: the cart needs it. */
export function useChosenSlot({ isSlotChosen, isLoggedIn, appointmentDetails, ...page }: IChosenSlot): void {
  const { setAppointmentDetails } = useAppointmentDetails().actions;
  const { scheduleToken, appointmentId, data: booking } = appointmentDetails ?? {};

  const lookUp = useEffectEvent(() => void page.getFutureappointmentDetails());
  useEffect(() => {
    if (isSlotChosen && isLoggedIn) lookUp();
  }, [isSlotChosen, isLoggedIn]);

  const keepFound = useEffectEvent((token: string) => {
    if (!appointmentId) return;
    // "A-12-345" is known as "345" everywhere else.
    const found = { scheduleToken: token, appointmentId: appointmentId.slice(appointmentId.lastIndexOf('-') + 1) };
    setAppointmentDetails((known) => ({ ...known, ...found }));
  });
  useEffect(() => {
    if (scheduleToken) keepFound(scheduleToken);
  }, [scheduleToken]);

  useEffect(() => {
    if (!booking?.schedule_token || !booking.id) return;
    setAppointmentDetails({ scheduleToken: booking.schedule_token, appointmentId: booking.id });
  }, [booking, setAppointmentDetails]);
}
