import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';
import { useCommsHomepage } from '@/shared/appointments/useCommsHomepage';

/** What the appointment cards among the day's widgets need of their page, and the sheet that moves an appointment. */
export function useAppointmentCards(refreshPage: () => void) {
  const [state, actions] = useCommsHomepage({ actions: { refreshPage }, source: SCREENS.HABIT_HOME });
  const { cancelCardData, showCancelCard, showEditModal, pressedCardKey, rescheduleModalData, bsState } = state;

  const isFocused = useIsFocused();
  const closeMenu = useEffectEvent(() => actions.handleOnScreenTouch());
  useEffect(() => {
    if (!isFocused) return undefined;
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      closeMenu();
      return false;
    });
    return () => press.remove();
  }, [isFocused]);

  return {
    context: { cancelCardData, showCancelCard, showEditModal, pressedCardKey },
    actions: {
      onCTAClick: actions.onCTAClick,
      handleShowEditModal: actions.handleShowEditModal,
      handleShowRescheduleModal: actions.handleShowRescheduleModal,
      handleShowCancelCard: actions.handleShowCancelCard,
      handleCancelAppointment: actions.handleCancelAppointment,
      onCloseCancelCard: actions.onCloseCancelCard,
      onCommsEditApptActionClicked: actions.onCommsEditApptActionClicked,
      handleOnScreenTouch: actions.handleOnScreenTouch,
    },
    booking: {
      state: { ...bsState, showBookConsultationCta: true, uiConfig: rescheduleModalData },
      actions: actions.bsActions,
    },
  };
}
