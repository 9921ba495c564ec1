export {
  type ActionCardData,
  actionCardData,
  APPOINTMENT_DETAILS_CONSTANTS,
  type AppointmentCardDetails,
  type CtaLink,
} from './actionCardRecords';
export {
  AppointmentDetailsProvider,
  clearAppointmentDetails,
  useAppointmentDetails,
} from './AppointmentDetailsContext';
export { cancelAppointment, listAppointments, moveAppointment, useIsAppointmentChanging } from './appointmentChanges';
export {
  type BookedAppointment,
  bookedAppointment,
  type FutureAppointment,
  futureAppointment,
  hasAppointmentDetails,
  type PendingOrderAppointment,
} from './appointmentRecords';
export { CART, GET_SLOTS, NOT_AVAILABLE, OTHER } from './booking-sheet/constants';
export {
  type AppointmentSheetActions,
  type AppointmentSheetModeConfig,
  type AppointmentSheetOptions,
  type AppointmentSheetState,
  type AppointmentSheetUiConfig,
  appointmentSheetUiConfig,
} from './booking-sheet/types';
export { useGenericAppointmentBottomSheet } from './booking-sheet/useGenericAppointmentBottomSheet';
export { BOOKING_FAILED_MESSAGE, SLOTS_FULL_MESSAGE } from './consultFailures';
export {
  type CheckPrescriptionAnswer,
  CONSULTATION_MODE,
  type ConsultationMode,
  type ConsultOutcome,
  type IMove,
  requestBooking,
  requestFutureAppointment,
  requestSlots,
  type RescheduleAppointmentRequest,
  rescheduleBody,
} from './consultRequests';
export { IA_QuestionsContext, IA_QuestionsProvider } from './IA_QuestionsContext';
export { IAContext, IAProvider } from './IAContext';
export {
  type DoctorSlotEntry,
  type NormalizedSlots,
  normalizedSlots,
  type SlotDate,
  type SlotItem,
  type SlotsResponse,
} from './slotRecords';
export { useCheckPrescription } from './useCheckPrescription';
export { useFutureAppointments } from './useFutureAppointments';
export { useGeAppointmentDetails } from './useGeAppointmentDetails';
export { type IChosenSlot, slotText, usePendingAppointmentAnalytics } from './usePendingAppointmentAnalytics';
export { useRescheduleAppointment } from './useRescheduleAppointment';
export {
  type ConsultHomeContent,
  consultHomeContent,
  type CtaCardData,
  daConfig,
  type FomoCardConfig,
} from './consult-home/records';
export { useDaConfig } from './consult-home/useDaConfig';
export { useFetchUserContentByType } from './consult-home/useFetchUserContentByType';
