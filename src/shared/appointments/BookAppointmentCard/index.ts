export { BookAppointmentCard } from './BookAppointmentCard';
