/*
 * Shares the current appointment with the views below a provider. The record lives in the
 * consultation store; the provider selects it, adds a derived flag and passes both on with the
 * setter. Clearing puts the empty record in place, and the provider registers that same function
 * for when the customer changes.
 */
import { noop } from 'es-toolkit';
import { createContext, type PropsWithChildren, use } from 'react';

import {
  type ICurrentAppointment,
  NO_APPOINTMENT,
  setterOf,
  useConsultationStore,
  useEmptiedWithCustomer,
} from './useConsultationStore';

const actions = { setAppointmentDetails: setterOf('appointment') };

interface IAppointmentDetailsContext {
  state: ICurrentAppointment & { isAppointmentAvailable: boolean };
  /** Replaces the record as a whole. */
  actions: typeof actions;
}

export const AppointmentDetailsContext = createContext<IAppointmentDetailsContext>({
  state: { ...NO_APPOINTMENT, isAppointmentAvailable: false },
  actions: { setAppointmentDetails: noop },
});

export const clearAppointmentDetails = (): void => actions.setAppointmentDetails(NO_APPOINTMENT);

/** The appointment that the customer is dealing with at the moment. */
export function AppointmentDetailsProvider({ children }: PropsWithChildren) {
  const appointment = useConsultationStore((state) => state.appointment);
  useEmptiedWithCustomer(clearAppointmentDetails);
  // Both ids have to be filled: a record with an appointmentId but an empty or missing
  // scheduleToken counts as unavailable.
  const isAppointmentAvailable = Boolean(appointment.scheduleToken && appointment.appointmentId);
  return (
    <AppointmentDetailsContext value={{ state: { ...appointment, isAppointmentAvailable }, actions }}>
      {children}
    </AppointmentDetailsContext>
  );
}

export const useAppointmentDetails = (): IAppointmentDetailsContext => use(AppointmentDetailsContext);
