export { AppointmentInChat } from './AppointmentInChat';
