export { ConfirmAppointmentCardWrapper as default } from './ConfirmAppointmentCardWrapper';
