/*
 * Holds the choices made in the appointment sheet and matches them against the slots on offer. The
 * reducer just records what was picked; it doesn't check it against any list. offerOf does that on
 * reading: it keeps picks that are still listed and fills in a date and a time where they aren't.
 * So a stored pick and the one on show can differ.
 */
import { compact, findKey, uniq } from 'es-toolkit';

import type { NormalizedSlots, SlotItem } from '../slotRecords';
import { NOT_AVAILABLE } from './constants';
import type { IBookSlotsPayload } from './types';

export interface AppointmentSheetSelection {
  selectedLanguage: string;
  selectedDate: string;
  selectedTime: string;
  selectedSlot: string;
  /** What was confirmed last. */
  bookSlotData: Partial<IBookSlotsPayload>;
  iaSelected: boolean;
  isBottomSheetVisible: boolean;
  rxCategoriesFromState: readonly string[];
  shouldMakeFetchSlotsCalls: boolean;
}

interface ICategories {
  rxCategories?: readonly string[];
}

export type SelectionAction =
  | { type: 'UPDATE_LANGUAGE'; payload: { language: string } }
  | { type: 'UPDATE_DATE'; payload: { date: string } }
  | { type: 'UPDATE_TIME'; payload: { time: string } }
  | { type: 'UPDATE_SLOT'; payload: { slot: string } }
  | { type: 'UPDATE_RX_CATEGORY'; payload: { category?: string } }
  | { type: 'UPDATE_RX_CATEGORIES'; payload: ICategories }
  | { type: 'TOGGLE_BOTTOM_SHEET' }
  | { type: 'TOGGLE_IA_SELECTED' }
  | { type: 'UPDATE_BOOK_SLOT_DATA'; payload: { bookSlotData: IBookSlotsPayload } }
  | { type: 'UPDATE_SHOULD_MAKE_FETCH_SLOTS_CALLS'; payload: { flag: boolean } }
  | { type: 'RESET_STATE'; payload?: ICategories };

/**
 * Serves the start, a reset and firstSlotOf. NOT_AVAILABLE is a plain string that later lookups
 * treat like any other pick.
 */
export const getInitialValue = ({ rxCategories = [] }: ICategories = {}): AppointmentSheetSelection => ({
  selectedLanguage: 'English',
  selectedDate: NOT_AVAILABLE,
  selectedTime: NOT_AVAILABLE,
  selectedSlot: NOT_AVAILABLE,
  bookSlotData: {},
  iaSelected: false,
  isBottomSheetVisible: false,
  rxCategoriesFromState: rxCategories,
  shouldMakeFetchSlotsCalls: false,
});

export function genericAppointmentBottomSheetReducer(
  state: AppointmentSheetSelection,
  action: SelectionAction,
): AppointmentSheetSelection {
  switch (action.type) {
    case 'UPDATE_LANGUAGE':
      return { ...state, selectedLanguage: action.payload.language };
    case 'UPDATE_DATE':
      return { ...state, selectedDate: action.payload.date };
    case 'UPDATE_TIME':
      return { ...state, selectedTime: action.payload.time };
    case 'UPDATE_SLOT':
      return { ...state, selectedSlot: action.payload.slot };
    case 'UPDATE_RX_CATEGORY':
      // A missing category is stored as an empty text, which categoriesToAskFor drops before
      // asking.
      return { ...state, rxCategoriesFromState: [action.payload.category ?? ''] };
    case 'UPDATE_RX_CATEGORIES':
      return { ...state, rxCategoriesFromState: action.payload.rxCategories ?? [] };
    case 'TOGGLE_BOTTOM_SHEET':
      return { ...state, isBottomSheetVisible: !state.isBottomSheetVisible };
    case 'TOGGLE_IA_SELECTED':
      return { ...state, iaSelected: !state.iaSelected };
    case 'UPDATE_BOOK_SLOT_DATA':
      return { ...state, bookSlotData: action.payload.bookSlotData };
    case 'UPDATE_SHOULD_MAKE_FETCH_SLOTS_CALLS':
      return { ...state, shouldMakeFetchSlotsCalls: action.payload.flag };
    case 'RESET_STATE':
      // Without a payload the categories are emptied too; whoever wants to keep them has to pass
      // them along.
      return getInitialValue(action.payload);
    default:
      return state;
  }
}

/** The back end refuses an empty category. */
export function categoriesToAskFor(codes: readonly string[]): readonly string[] {
  // Drops empty texts first, then repeats: ['a', '', 'a'] becomes ['a'], while [''] leaves nothing
  // and so becomes ['is_hc'].
  const filled = uniq(compact(codes));
  return filled.length > 0 ? filled : ['is_hc'];
}

type Picked = Pick<AppointmentSheetSelection, 'selectedDate' | 'selectedTime' | 'selectedSlot'>;

const isFree = (slots: readonly SlotItem[]) => slots.length > 0;

/** A date or a time whose last slot has gone is still listed. */
const pickedOrFree = <Entry>(
  picked: string,
  listed: Readonly<Record<string, Entry>>,
  hasSlot: (it: Entry) => boolean,
) => (Object.hasOwn(listed, picked) ? picked : (findKey(listed, hasSlot) ?? NOT_AVAILABLE));

/** The lists, and what is chosen in them. For no pick the first free date and time stand in, never a slot. */
export function offerOf(slots: NormalizedSlots, picked: Picked) {
  // A listed pick stays even when its day is full. Otherwise the first day with a free slot at
  // some time is taken, or NOT_AVAILABLE if there is none.
  const selectedDate = pickedOrFree(picked.selectedDate, slots, (times) => Object.values(times).some(isFree));
  // With no day to show, the lookup finds nothing and the time and slot lists come out empty
  // instead of failing.
  const times = slots[selectedDate] ?? {};
  const selectedTime = pickedOrFree(picked.selectedTime, times, isFree);
  const slotList = times[selectedTime] ?? [];
  // Every day has slots of the same labels.
  const isOnOffer = selectedDate === picked.selectedDate && slotList.some(({ data }) => data === picked.selectedSlot);
  // The slot is kept only on the day it was picked for. If '10:00' was picked on a day that is
  // gone, a '10:00' on the day standing in isn't selected, as the customer never chose it.
  const selectedSlot = isOnOffer ? picked.selectedSlot : NOT_AVAILABLE;
  return {
    dateList: Object.keys(slots),
    timeList: Object.keys(times),
    slotList,
    selectedDate,
    selectedTime,
    selectedSlot,
  };
}

export function firstSlotOf(slots: NormalizedSlots): { date: string; slot: string } {
  // The initial value picks nothing, so offerOf falls back to the first day and time with a free
  // slot.
  const { selectedDate, slotList } = offerOf(slots, getInitialValue());
  // The slot is read from the list because offerOf never proposes one. With no slots at all, both
  // fields are NOT_AVAILABLE.
  return { date: selectedDate, slot: slotList[0]?.data ?? NOT_AVAILABLE };
}
