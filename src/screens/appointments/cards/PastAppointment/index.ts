export { PastAppointment } from './PastAppointment';
export type { IPastAppointment, IPastAppointmentProps } from './types';
