export { type IPseudoRxAppointmentCardProps, PseudoRxAppointmentCard } from './PseudoRxAppointmentCard';
