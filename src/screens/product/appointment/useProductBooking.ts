/*
 * Drives the booking sheet for one product and turns its submit, error and booked events into
 * analytics reports. A guest who asks to book goes to the login first, and a ref tells the page on
 * its next focus whether to open the sheet. The doctor chosen for an opening is kept in state,
 * because the sheet's hook takes it as an option.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';
import { checkIsLoggedIn } from '@/session/user';
import { GET_SLOTS, OTHER, useAppointmentDetails, useGenericAppointmentBottomSheet } from '@/stores/appointments';
import { getCategory } from '@/utils/consultationCategories';
import type { IBaseProduct } from '@/utils/product';

import { useSTBAnalytics } from './useSTBAnalytics';

/** The booking sheet of a product's page, and the operations of the card that opens it. */
export function useProductBooking(product: IBaseProduct) {
  const { navigate } = useNavigation();
  const { setAppointmentDetails } = useAppointmentDetails().actions;
  const reports = useSTBAnalytics(product).actions;

  const [doctorId, setDoctorId] = useState('');
  const [state, actions] = useGenericAppointmentBottomSheet({
    doctorId,
    fromScreen: OTHER,
    fetchSlotsUsing: GET_SLOTS,
    rxCategories: [getCategory(product.category)],
    genericAppointmentSubmitEvent: (choice) => reports.onSwipeConsultationSubmit(choice.immediate, choice),
    genericAppointmentErrorEvent: (choice, reason) =>
      reports.onSwipeConsultationBookedError(choice.immediate, choice, reason),
    genericAppointmentBookedEvent(choice, { id, schedule_token: scheduleToken }) {
      reports.onSwipeConsultationBooked(choice.immediate, choice, id);
      // An answer that lacks either value leaves the stored details as they were.
      if (id && scheduleToken) setAppointmentDetails({ scheduleToken, appointmentId: id });
      // Nothing on the page would show it.
      toast('success', choice.immediate ? 'A doctor will call you shortly' : 'Your consultation is booked');
    },
  });
  const { onToggleBottomSheet } = actions;

  // The wish ends with the return from the login, also for a guest who turned back.
  const isAwaitingLogin = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The ref is read at focus time, so the callback needn't depend on it, and clearing it below
      // keeps a later focus from toggling the sheet again.
      if (isAwaitingLogin.current && checkIsLoggedIn()) onToggleBottomSheet();
      isAwaitingLogin.current = false;
    }, [onToggleBottomSheet]),
  );

  function openSheet(chosenDoctor = ''): void {
    // Set on every opening, so a doctor from an earlier press doesn't linger: `onBookAppointment`
    // passes nothing and resets it to ''.
    setDoctorId(chosenDoctor);
    // The sheet has just a toggle, so one that is already open is left alone; toggling would close
    // it.
    if (!checkIsLoggedIn()) {
      isAwaitingLogin.current = true;
      navigate(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true });
    } else if (!state.isBottomSheetVisible) onToggleBottomSheet();
  }

  const onBookAppointment = () => openSheet();
  return {
    sheet: { state: { ...state, category: product.category }, actions },
    actions: {
      ...reports,
      onBookAppointment,
      // A numeric id becomes text, so 42 is passed as '42'.
      speakToExpertCta: (_source: string, id: string | number = '') => openSheet(String(id)),
      onConsultNowClicked: onBookAppointment,
    },
  };
}
