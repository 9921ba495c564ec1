export { uiConfigData } from './defaultTexts';
export { GenericAppointmentBottomSheet, type IGenericAppointmentSheetProps } from './GenericAppointmentBottomSheet';
export { CalendarIcon, CheckIcon, LanguageIcon } from './icons';
export { OptionDropDown } from './OptionDropDown';
export { LoadingFields, SheetFields } from './SheetFields';
export { SlotChip } from './SlotChip';
