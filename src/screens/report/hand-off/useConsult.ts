/*
 * Fetches the appointment of a logged-in customer and hands out its category unless the
 * appointment had ended when this hook was first rendered.
 */
import { useEffect, useState } from 'react';

import { useRawUserStore } from '@/session/user';

import { getIsTimeAfter } from './getIsTimeAfter';
import { useGetAppointmentDetails } from './useGetAppointmentDetails';

/** The category of the customer's coming appointment; "" while none is known. */
export function useConsult() {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const [{ appointmentDetails }, { getAppointmentDetails }] = useGetAppointmentDetails();
  const [openedAt] = useState(() => String(Date.now()));
  useEffect(() => {
    if (isLoggedIn) void getAppointmentDetails({});
  }, [isLoggedIn, getAppointmentDetails]);

  const { category = '', date, time = '' } = appointmentDetails ?? {};
  // `10:00 AM-10:10 AM` gives the end, `10:10 AM`; opened at 10:11 that day, it is over. Details
  // that aren't there yet don't parse, so `isOver` is false.
  const isOver = getIsTimeAfter(openedAt, `${date} ${time.split('-')[1]}`, 'T', 'EEEE, dd MMMM yy h:mm a');
  return { state: { category: isLoggedIn && !isOver ? category : '' } };
}
