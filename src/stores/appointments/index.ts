export { useCancelAppointment } from './useCancelAppointment';
export { useGeAppointmentDetails } from './useGeAppointmentDetails';
export {
  AppointmentDetailsContext,
  AppointmentDetailsProvider,
  type ICurrentAppointment,
  useAppointmentDetails,
} from './AppointmentDetailsContext';
export { IAContext, IAProvider } from './IAContext';
export { type IChosenSlot, slotText, usePendingAppointmentAnalytics } from './usePendingAppointmentAnalytics';
export type { NormalizedSlots, SlotDate, SlotItem, SlotTime } from './slotRecords';
export { type CheckPrescriptionAnswer, useCheckPrescription } from './useCheckPrescription';
