export { type AppointmentDetailsType, CallChoiceBox, DARK_BLUE } from './CallChoiceBox';
