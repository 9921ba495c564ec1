export { AppointmentScheduledCard } from './AppointmentScheduledCard';
