export { ConfirmAppointmentCardWrapper, ConfirmAppointmentWrapper } from './ConfirmAppointmentCardWrapper';
