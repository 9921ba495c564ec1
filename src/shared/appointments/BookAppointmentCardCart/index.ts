export { BookAppointmentCardCart, type ConsultationCardData } from './BookAppointmentCardCart';
