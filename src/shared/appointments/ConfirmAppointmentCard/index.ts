export { ConfirmAppointmentCard, type IConfirmAppointmentCardProps } from './ConfirmAppointmentCard';
