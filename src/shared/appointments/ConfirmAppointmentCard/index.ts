export { ConfirmAppointmentCard, type IConfirmAppointmentCardProps } from './ConfirmAppointmentCard';
export { CONFIRM_APPOINTMENT_TEST_IDS } from './testIds';
