export { PseudoRxAppointmentCard } from './PseudoRxAppointmentCard';
