import { noop } from 'es-toolkit';
import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';

/** A writer may add fields of its own; they reach the readers. */
export interface ICurrentAppointment {
  /** Names a booked consultation to the back end, also when photos are uploaded for it. */
  scheduleToken?: string;
  appointmentId?: string;
  appointmentDetails?: { pendingOrderAppointmentAvailable?: boolean; pendingOrderAppointment?: { category?: string } };
  [field: string]: unknown;
}

interface IAppointmentDetailsContext {
  state: ICurrentAppointment & { isAppointmentAvailable: boolean };
  /** Replaces the record as a whole. */
  actions: { setAppointmentDetails: Dispatch<SetStateAction<ICurrentAppointment>> };
}

const NONE: ICurrentAppointment = { scheduleToken: '', appointmentId: '', appointmentDetails: {} };

export const AppointmentDetailsContext = createContext<IAppointmentDetailsContext>({
  state: { ...NONE, isAppointmentAvailable: false },
  actions: { setAppointmentDetails: noop },
});

/** The appointment that the customer is dealing with at the moment. */
export function AppointmentDetailsProvider({ children }: { children?: ReactNode }) {
  const [appointment, setAppointmentDetails] = useState(NONE);
  useEffect(() => whenCustomerLeaves(() => setAppointmentDetails(NONE)), []);
  const isAppointmentAvailable = Boolean(appointment.scheduleToken && appointment.appointmentId);
  return (
    <AppointmentDetailsContext
      value={{ state: { ...appointment, isAppointmentAvailable }, actions: { setAppointmentDetails } }}
    >
      {children}
    </AppointmentDetailsContext>
  );
}

export const useAppointmentDetails = (): IAppointmentDetailsContext => use(AppointmentDetailsContext);
