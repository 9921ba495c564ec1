import { useEffect, useEffectEvent, useState } from 'react';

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
  /** Of the cards on show, for a sheet that none of them has opened. */
  const [scheduleToken, handleSetScheduleToken] = useState('');
  const forget = useEffectEvent(() => {
    setPressed({});
    handleSetScheduleToken('');
  });
  useEffect(() => whenCustomerLeaves(() => forget()), []);

  const [, { rescheduleAppointment }] = useRescheduleAppointment();
  const [bsState, bsActions] = useGenericAppointmentBottomSheet({
    moveAppointment: ({ date, slot, language, immediate }) =>
      rescheduleAppointment(
        rescheduleBody({
          date,
          slot,
          language: language === SAME_LANGUAGE ? '' : language,
          isIA: immediate,
          scheduleToken: card ? card.details?.scheduleToken : scheduleToken,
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

  function handleShowCancelCard(pressed?: ActionCardData): void {
    if (pressed) setPressed({ card: pressed, shows: 'cancelDialog' });
    else close('cancelDialog');
  }

  function handleShowRescheduleModal(pressed?: ActionCardData): void {
    if (bsState.isBottomSheetVisible) return;
    setPressed({ card: pressed });
    if (pressed) bsActions.onRxCategoryChange(pressed.details?.rxCategories?.[0]);
    bsActions.onLanguageChange(SAME_LANGUAGE);
    bsActions.onToggleBottomSheet();
  }

  /** An open sheet books for the card that has opened it. */
  function onRxCategoryChange(category?: string): void {
    if (!bsState.isBottomSheetVisible) bsActions.onRxCategoryChange(category);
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
      handleShowCancelCard,
      onCloseCancelCard: () => close('cancelDialog'),
      handleCancelAppointment: (appointmentId: string): void => void cancelAppointment(appointmentId),
      onCommsEditApptActionClicked: tracking.onCommsEditApptActionClicked,
      handleSetScheduleToken,
      bsActions: { ...bsActions, onRxCategoryChange },
    },
  ] as const;
}
