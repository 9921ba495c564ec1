export { uiConfigData } from './defaultTexts';
export { GenericAppointmentBottomSheet } from './GenericAppointmentBottomSheet';
export { LoadingFields, SheetFields } from './SheetFields';
