export { CartAppointmentCardWrapper } from './CartAppointmentCardWrapper';
