export { ConfirmAppointmentCardWrapper } from './ConfirmAppointmentCardWrapper';
