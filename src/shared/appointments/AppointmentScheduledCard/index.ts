export { AppointmentScheduledCard, type IAppointmentScheduledLUMOProps } from './AppointmentScheduledCard';
