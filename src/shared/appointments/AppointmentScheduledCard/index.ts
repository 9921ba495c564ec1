export {
  AppointmentScheduledCard,
  AppointmentScheduledCard as default,
  type IAppointmentScheduledLUMOProps,
} from './AppointmentScheduledCard';
