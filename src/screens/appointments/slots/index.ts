export { type ISlotDetails, SlotsComponent } from './SlotsComponent';
export { useBookSlotsData } from './useBookSlotsData';
export { useRescheduleAppointment } from './useRescheduleAppointment';
