/*
 * Joins the customer's selection, the slots and the booking into one state and one set of actions
 * for a sheet. The selection lives in a reducer, and `offerOf` combines it with the fetched slots
 * in each drawing, so what is shown is derived rather than stored. Actions dispatch to the
 * reducer; wanting slots sets a flag that makes `useSheetSlots` fetch. Confirming hands the choice
 * to `book`, or in the cart to `setBookSlotsData`, and the outcome either resets the selection or
 * fetches the slots again.
 */
import { omit } from 'es-toolkit';
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef } from 'react';

import { toast } from '@/core/toast';
import { useShortWait, useSteadyActions } from '@/lumo/src/hooks';
import { whenCustomerLeaves } from '@/session/customer';

import { CART, NOT_AVAILABLE } from './constants';
import {
  categoriesToAskFor,
  firstSlotOf,
  genericAppointmentBottomSheetReducer,
  getInitialValue,
  offerOf,
} from './selection';
import type { AppointmentSheetActions, AppointmentSheetOptions, AppointmentSheetState } from './types';
import { payloadOf, useBooking } from './useBooking';
import { useSheetSlots } from './useSheetSlots';

const STILL_ON_ITS_WAY = 'Your last request is still on its way. We’ll tell you how it ends.';

/** The selection, which follows its owner's categories and language, and starts anew for the next customer. */
function useSelection({ rxCategories, preSelectedLanguage }: AppointmentSheetOptions) {
  // The categories given here count for the first drawing only; later ones arrive through the
  // effect below.
  const [selection, dispatch] = useReducer(genericAppointmentBottomSheetReducer, { rxCategories }, getInitialValue);

  // Owners hand in a new list of the same categories with every drawing.
  const categoriesKey = rxCategories?.join();
  // An effect event reads the newest list while the effect depends on the joined key alone. Two
  // separate lists of 'a' and 'b' both give 'a,b', so the second dispatches nothing.
  const takeCategories = useEffectEvent(() => dispatch({ type: 'UPDATE_RX_CATEGORIES', payload: { rxCategories } }));
  useLayoutEffect(() => takeCategories(), [categoriesKey]);

  // A layout effect runs before the screen is painted, so the customer doesn't first see another
  // language.
  useLayoutEffect(() => {
    if (preSelectedLanguage) dispatch({ type: 'UPDATE_LANGUAGE', payload: { language: preSelectedLanguage } });
  }, [preSelectedLanguage]);

  function reset(categories?: readonly string[]): void {
    dispatch({ type: 'RESET_STATE', payload: { rxCategories: categories } });
    // Dispatched after the reset, so that the owner's language has the last word.
    if (preSelectedLanguage) dispatch({ type: 'UPDATE_LANGUAGE', payload: { language: preSelectedLanguage } });
  }
  const startAnew = useEffectEvent(() => reset(rxCategories));
  // Subscribes once for the life of the sheet; `startAnew` still sees the categories and language
  // of the latest drawing.
  useEffect(() => whenCustomerLeaves(() => startAnew()), []);

  return { selection, dispatch, reset };
}

/** All that a booking sheet shows and does. Every screen that offers a consultation holds its own. */
export function useGenericAppointmentBottomSheet(
  options: AppointmentSheetOptions = {},
): readonly [AppointmentSheetState, AppointmentSheetActions] {
  const { selection, dispatch, reset } = useSelection(options);
  const { isBottomSheetVisible, iaSelected, selectedLanguage, shouldMakeFetchSlotsCalls } = selection;
  const categories = categoriesToAskFor(selection.rxCategoriesFromState);
  const isInCart = options.fromScreen === CART;

  const { slots, isFetching, hasFailed, isIaAvailable, fetchSlots } = useSheetSlots(
    options,
    categories,
    shouldMakeFetchSlotsCalls,
  );
  // The customer may have opened it for another appointment while the one that they had moved was under way.
  const opening = useRef(0);
  // The value of `opening` when the customer last confirmed. Confirmed at 1, closed and opened
  // again makes `opening` 2; when the move then succeeds, 2 differs from 1, and the slots are
  // refreshed without resetting what the customer is choosing now.
  const confirmedOpening = useRef(0);
  // A second toast would hide why nothing was booked.
  const refreshQuietly = () => fetchSlots({ showToast: false });
  const { book, isBooking, loadingFutureAppointments } = useBooking(options, {
    onBooked: () =>
      options.moveAppointment && opening.current !== confirmedOpening.current
        ? refreshQuietly()
        : reset(selection.rxCategoriesFromState),
    onNotBooked: refreshQuietly,
  });

  // The date, time and slot in the offer can differ from those in `selection`, because `offerOf`
  // may let others stand in. Use these for anything the customer sees or confirms.
  const offer = offerOf(slots, selection);
  const { selectedDate: date, selectedTime: time, selectedSlot: slot } = offer;
  const shown = { category: categories, date, time, slot, immediate: iaSelected, language: selectedLanguage };
  const isHeld = useShortWait(isBooking);
  // A call right away needs no slot, so a missing one blocks the button only while `iaSelected` is
  // off.
  const isButtonDisabled = isFetching || isHeld || (!iaSelected && slot === NOT_AVAILABLE);

  const wantSlots = () => dispatch({ type: 'UPDATE_SHOULD_MAKE_FETCH_SLOTS_CALLS', payload: { flag: true } });
  const selectSlot = (label: string) => dispatch({ type: 'UPDATE_SLOT', payload: { slot: label } });

  function confirm(): void {
    if (isButtonDisabled) return;
    // `isHeld` and `isBooking` can differ, so a press may get past the button while a request
    // still runs. It is answered with a toast instead of a second request.
    if (isBooking) return toast('warning', STILL_ON_ITS_WAY);
    // The offer still holds a date and slot while a call right away is selected, so they are
    // emptied here.
    const choice = iaSelected ? { ...shown, date: '', time: '', slot: '' } : shown;
    dispatch({ type: 'UPDATE_BOOK_SLOT_DATA', payload: { bookSlotData: payloadOf(choice, options.doctorId) } });
    // Noted before `book`, because `onBooked` compares it once the answer is in.
    confirmedOpening.current = opening.current;
    if (!isInCart) return book(choice);

    // The cart passes over a choice that has neither date nor slot.
    options.setBookSlotsData?.({ ...omit(choice, ['time']), ...(iaSelected && firstSlotOf(slots)) });
    // The action is a toggle: without this check, confirming with the sheet closed would open it.
    if (isBottomSheetVisible) dispatch({ type: 'TOGGLE_BOTTOM_SHEET' });
  }

  // The view aligns its switch whenever an action changes.
  const actions = useSteadyActions<AppointmentSheetActions>({
    onLanguageChange: (language) => dispatch({ type: 'UPDATE_LANGUAGE', payload: { language } }),
    onDateChange(next) {
      dispatch({ type: 'UPDATE_DATE', payload: { date: next } });
      // Slots belong to a date and time, so another date drops the chosen slot. Pressing the date
      // already on show keeps it.
      if (next !== date) selectSlot(NOT_AVAILABLE);
    },
    onTimeChange(next) {
      dispatch({ type: 'UPDATE_TIME', payload: { time: next } });
      if (next !== time) selectSlot(NOT_AVAILABLE);
    },
    onSlotChange(next) {
      // With the slot the customer also takes the date and time that only stood in.
      dispatch({ type: 'UPDATE_DATE', payload: { date } });
      dispatch({ type: 'UPDATE_TIME', payload: { time } });
      selectSlot(next);
    },
    onToggleBottomSheet() {
      dispatch({ type: 'TOGGLE_BOTTOM_SHEET' });
      // This is the value from before the toggle, so true means that the sheet is closing and
      // needs no slots.
      if (isBottomSheetVisible) return;
      opening.current += 1;
      // The first opening only sets the flag, and the effect in `useSheetSlots` fetches. Later
      // openings fetch directly, and only when no slot is on offer and no fetch is under way.
      if (!shouldMakeFetchSlotsCalls) wantSlots();
      else if (firstSlotOf(slots).slot === NOT_AVAILABLE && !isFetching) fetchSlots();
    },
    onToggleIaSelected: () => dispatch({ type: 'TOGGLE_IA_SELECTED' }),
    onRxCategoryChange: (category) => dispatch({ type: 'UPDATE_RX_CATEGORY', payload: { category } }),
    onBookConsultationClick: confirm,
    onSaveChangesClick: confirm,
    refreshSlots() {
      // Either the flag or a direct fetch, since doing both would ask twice.
      if (!shouldMakeFetchSlotsCalls) wantSlots();
      else if (!isFetching) fetchSlots();
    },
  });

  const state: AppointmentSheetState = {
    ...offer,
    isBottomSheetVisible,
    selectedLanguage,
    iaSelected,
    isGetSlotsInProgress: isFetching,
    hasGetSlotsFailed: hasFailed,
    loadingFutureAppointments,
    isButtonDisabled,
    bookSlotsPayload: payloadOf(shown, options.doctorId),
    isIaAvailable,
    isMove: options.moveAppointment !== undefined,
    showBookConsultationCta: !isInCart,
    showSaveChangesButton: isInCart,
    isLanguageDropDownEnabled: true,
  };
  return [state, actions];
}
