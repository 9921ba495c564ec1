export { AppointmentInChat, AppointmentInChat as default, type IAppointmentInChat } from './AppointmentInChat';
