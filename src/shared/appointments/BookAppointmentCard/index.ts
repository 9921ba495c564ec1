export { BookAppointmentCard, type BookAppointmentCardProps } from './BookAppointmentCard';
