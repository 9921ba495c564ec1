export { CartAppointmentCardWrapper, type ICartAppointmentCardWrapperProps } from './CartAppointmentCardWrapper';
