export { type IPastAppointmentsProps, PastAppointmentsList } from './PastAppointmentsList';
