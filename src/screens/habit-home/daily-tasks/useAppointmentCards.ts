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
    actions,
    booking: {
      state: { ...bsState, showBookConsultationCta: true, uiConfig: rescheduleModalData },
      actions: actions.bsActions,
    },
  };
}
