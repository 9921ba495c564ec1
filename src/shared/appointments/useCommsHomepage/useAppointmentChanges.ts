import { useEffect, useState } from 'react';

import { whenCustomerLeaves } from '@/session/customer';
import { appointmentFacts, appointmentStateOf, cardKey } from '@/shared/appointments/ActionCards';
import {
  type ActionCardData,
  cancelAppointment,
  rescheduleBody,
  useGenericAppointmentBottomSheet,
  useRescheduleAppointment,
} from '@/stores/appointments';

import { useCommsHomepageTracking } from './useCommsHomepageTracking';

/** No page tells the app in which language an appointment is. A move that names none leaves it. */
const SAME_LANGUAGE = 'As booked';

interface IPressed {
  card?: ActionCardData;
  shows?: 'menu' | 'cancelDialog';
}

/** Moving and cancelling. Menu, dialog, sheet and events all belong to the card that was pressed last. */
export function useAppointmentChanges() {
  const tracking = useCommsHomepageTracking();
  const [{ card, shows }, setPressed] = useState<IPressed>({});
  useEffect(() => whenCustomerLeaves(() => setPressed({})), []);

  const [, { rescheduleAppointment }] = useRescheduleAppointment();
  const [bsState, bsActions] = useGenericAppointmentBottomSheet({
    moveAppointment: ({ date, slot, language, immediate }) =>
      rescheduleAppointment(
        rescheduleBody({
          date,
          slot,
          language: language === SAME_LANGUAGE ? '' : language,
          isIA: immediate,
          scheduleToken: card?.details?.scheduleToken,
        }),
      ),
    genericAppointmentBookedEvent: () =>
      card &&
      tracking.onCommsRescheduleConfirmed({ appointmentState: appointmentStateOf(card), ...appointmentFacts(card) }),
  });

  const close = (what: IPressed['shows']) => setPressed((now) => (now.shows === what ? { card: now.card } : now));
  const closeEditModal = () => close('menu');

  function handleShowEditModal(pressed?: ActionCardData): void {
    if (!pressed) return closeEditModal();
    setPressed({ card: pressed, shows: 'menu' });
    tracking.onCommsEditApptClicked(appointmentFacts(pressed));
  }

  function handleShowRescheduleModal(pressed: ActionCardData): void {
    if (bsState.isBottomSheetVisible) return;
    setPressed({ card: pressed });
    bsActions.onRxCategoryChange(pressed.details?.rxCategories?.[0]);
    bsActions.onLanguageChange(SAME_LANGUAGE);
    bsActions.onToggleBottomSheet();
  }

  return [
    {
      pressedCardKey: card && cardKey(card),
      showEditModal: shows === 'menu',
      showCancelCard: shows === 'cancelDialog',
      bsState,
    },
    {
      handleShowEditModal,
      closeEditModal,
      handleOnScreenTouch: closeEditModal,
      handleShowRescheduleModal,
      handleShowCancelCard: (pressed: ActionCardData) => setPressed({ card: pressed, shows: 'cancelDialog' }),
      onCloseCancelCard: () => close('cancelDialog'),
      handleCancelAppointment: (appointmentId: string): void => void cancelAppointment(appointmentId),
      onCommsEditApptActionClicked: tracking.onCommsEditApptActionClicked,
      bsActions,
    },
  ] as const;
}
