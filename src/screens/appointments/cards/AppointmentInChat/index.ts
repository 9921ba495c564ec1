export { AppointmentInChat, type IAppointmentInChat } from './AppointmentInChat';
