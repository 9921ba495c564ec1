import { SCREENS } from '@/core/navigation/screenNames';
import { useBackKeyOffer } from '@/navigation/useBackKey';
import { useCommsHomepage } from '@/shared/appointments/useCommsHomepage';

/** What the appointment cards among the day's widgets need of their page, and the sheet that moves an appointment. */
export function useAppointmentCards() {
  const [state, actions] = useCommsHomepage({ source: SCREENS.HABIT_HOME });
  const { cancelCardData, showCancelCard, showEditModal, pressedCardKey, rescheduleModalData, bsState } = state;

  useBackKeyOffer(() => {
    actions.handleOnScreenTouch();
    return false;
  });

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
