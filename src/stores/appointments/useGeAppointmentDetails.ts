import { isPlainObject } from 'es-toolkit';
import { useEffect, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { textOf } from '@/lumo/src/utils/serverData';
import { whenCustomerLeaves } from '@/session/customer';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

const UNKNOWN = {
  category: ['hair'],
  appointmentId: '',
  /** Where it was booked: "DA", or "O" with an order. */
  appointmentSource: 'DA',
  appointmentDate: '',
  appointmentTime: '',
  appointmentType: '',
  showReschedule: false,
  appointmentExists: false,
  /** What the card of a booked appointment says. */
  apptBookedCardRes: { titleRes: '', backgroundRes: '', infoRes: '', uploadRes: '' },
};

/** What an answer doesn't tell stays as it was. */
function readAppointment(known: typeof UNKNOWN, data: unknown): typeof UNKNOWN {
  if (!isPlainObject(data)) return known;
  const { category, appointmentDetails: time, resources } = data;
  return {
    category: category ? [textOf(category)] : known.category,
    appointmentId: textOf(data.appointmentId) || known.appointmentId,
    appointmentSource: textOf(data.source) || known.appointmentSource,
    appointmentDate: time ? textOf(time.date) : known.appointmentDate,
    appointmentTime: time ? textOf(time.time) : known.appointmentTime,
    appointmentType: textOf(data.type) || known.appointmentType,
    showReschedule: Boolean(data.showReschedule) || known.showReschedule,
    appointmentExists: Boolean(time?.date) || known.appointmentExists,
    apptBookedCardRes: isPlainObject(resources)
      ? { ...UNKNOWN.apptBookedCardRes, ...resources }
      : known.apptBookedCardRes,
  };
}

/** The customer's next appointment. Each screen asks for itself. */
export function useGeAppointmentDetails() {
  const [appointment, setAppointment] = useState(UNKNOWN);
  const [isFutureAppointmentLoading, setIsLoading] = useState(false);
  // The tabs outlive a log-out, and an answer may leave out what the next customer hasn't.
  useEffect(() => whenCustomerLeaves(() => setAppointment(UNKNOWN)), []);

  /** Resolves to the whole answer, or to nothing when there is none. */
  async function handleGetAppointmentDetails() {
    setIsLoading(true);
    try {
      const appointmentData = await fetchResource(API_URL.FUTURE_APPOINTMENT_DETAILS);
      setAppointment((known) => readAppointment(known, appointmentData.data));
      return { appointmentData };
    } catch (error) {
      apiErrorToastAndEvent({ error });
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }

  return { state: { ...appointment, isFutureAppointmentLoading }, actions: { handleGetAppointmentDetails } };
}
