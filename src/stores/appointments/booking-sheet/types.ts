import { address, filledText, list, record, type Shaped, text } from '@/core/shape';

import type { BookedAppointment } from '../appointmentRecords';
import type { BookingAttempt } from '../consultFailures';
import type { NormalizedSlots, SlotItem } from '../slotRecords';
import type { CART, CHECK_PRESCRIPTION, GET_SLOTS, OTHER } from './constants';

const modeConfig = record({
  title: text,
  subTitle: text,
  toggleText: text,
  languageList: list(filledText),
  /** The titles of the language, the date and the time. */
  options: list(record({ optionTitle: text })),
  doctorImage: address,
  sheetTitle: text,
  sheetSubtitle: text,
});
export type AppointmentSheetModeConfig = Shaped<typeof modeConfig>;

/** The sheet's texts for a call right away, and for a slot. */
export const appointmentSheetUiConfig = record({ ia: modeConfig, schedule: modeConfig });
export type AppointmentSheetUiConfig = Shaped<typeof appointmentSheetUiConfig>;

/** What the customer has confirmed. A call right away has no date, time or slot. */
export interface IAppointmentChoice {
  category: readonly string[];
  date: string;
  time: string;
  slot: string;
  immediate: boolean;
  language: string;
}

export interface IBookSlotsPayload extends Omit<IAppointmentChoice, 'time'> {
  slot_time_period: number;
  doctor_id: string;
}

export interface AppointmentSheetOptions {
  fromScreen?: typeof CART | typeof OTHER;
  fetchSlotsUsing?: typeof GET_SLOTS | typeof CHECK_PRESCRIPTION;
  /** With these the sheet fetches none of its own. */
  slotsFromExternalSource?: NormalizedSlots;
  /** Has the owner ask for them anew. */
  refreshExternalSource?: () => void;
  rxCategories?: readonly string[];
  preSelectedLanguage?: string;
  /** The expert whom the customer has chosen. */
  doctorId?: string;
  /** Takes the confirmed choice in the cart. */
  setBookSlotsData?: (choice: Omit<IAppointmentChoice, 'time'>) => void;
  /** With it, confirming moves an appointment instead of booking one. */
  moveAppointment?: (choice: IAppointmentChoice) => Promise<BookingAttempt>;
  genericRefetchCallback?: () => unknown;
  genericShouldRefetch?: boolean;
  genericAppointmentSubmitEvent?: (choice: IAppointmentChoice) => void;
  genericAppointmentBookedEvent?: (choice: IAppointmentChoice, appointment: BookedAppointment) => void;
  /** A confirmed choice wasn't booked. `status` is that of a failed call. */
  genericAppointmentErrorEvent?: (choice: IAppointmentChoice, reason: { status?: number; message: string }) => void;
}

export interface AppointmentSheetState {
  isBottomSheetVisible: boolean;
  selectedLanguage: string;
  selectedDate: string;
  selectedTime: string;
  selectedSlot: string;
  /** The customer wants a call right away instead of a slot. */
  iaSelected: boolean;
  dateList: readonly string[];
  timeList: readonly string[];
  slotList: readonly SlotItem[];
  isGetSlotsInProgress: boolean;
  hasGetSlotsFailed: boolean;
  loadingFutureAppointments: boolean;
  isButtonDisabled: boolean;
  bookSlotsPayload: IBookSlotsPayload;
  isIaAvailable: boolean;
  /** Confirming moves an appointment that the customer has. */
  isMove: boolean;
  showBookConsultationCta: boolean;
  showSaveChangesButton: boolean;
  isLanguageDropDownEnabled: boolean;

  // An owner's to add.
  /** In place of the languages of `uiConfig`. */
  languages?: readonly string[];
  uiConfig?: AppointmentSheetUiConfig;
  /** Whose colours the sheet takes. */
  category?: string;
}

export interface AppointmentSheetActions {
  onLanguageChange: (language: string) => void;
  onDateChange: (date: string) => void;
  onTimeChange: (time: string) => void;
  onSlotChange: (slot: string) => void;
  onToggleBottomSheet: () => void;
  onToggleIaSelected: () => void;
  onRxCategoryChange: (category?: string) => void;
  onBookConsultationClick: () => void;
  onSaveChangesClick: () => void;
  /** Asks for the slots, whether or not the sheet shows. */
  refreshSlots?: () => void;
}
