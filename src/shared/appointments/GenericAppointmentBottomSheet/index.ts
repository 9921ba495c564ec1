export { uiConfigData } from './defaultTexts';
export { GenericAppointmentBottomSheet, type IGenericAppointmentSheetProps } from './GenericAppointmentBottomSheet';
export { CalendarIcon, CheckIcon, LanguageIcon } from './icons';
export { OptionDropDown } from './OptionDropDown';
export { SlotChip } from './SlotChip';
