export { useCancelAppointment } from './useCancelAppointment';
export { useGeAppointmentDetails } from './useGeAppointmentDetails';
