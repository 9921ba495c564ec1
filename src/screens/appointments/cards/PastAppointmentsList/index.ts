export { PastAppointmentsList } from './PastAppointmentsList';
