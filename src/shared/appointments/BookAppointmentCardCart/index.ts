export {
  BookAppointmentCardCart,
  type BookAppointmentCardCartProps,
  type ConsultationCardData,
} from './BookAppointmentCardCart';
