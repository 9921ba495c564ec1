export type { AppointmentDetailsType } from '@/shared/appointments/CallChoiceBox';

export {
  BookAppointmentCard,
  BookAppointmentCard as default,
  type BookAppointmentCardProps,
} from './BookAppointmentCard';
