import { useEventSwitch } from '@/actions';
import { useRawUserStore } from '@/session/user';
import { useConsultCardClicked } from '@/shared/home/cardActions';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useGeAppointmentDetails } from '@/stores/appointments';
import { useEventSwitchActionsHook, usePersonalizedCards } from '@/widgets/actions';

import { createHomeActions } from './homeActions';

const PAGE_NAME = 'home';

/** What the home page tells its widgets and does for them. The contacts' page shows some of them, too. */
export function useHomeActions() {
  const { isLoggedIn, firstName, repeatUser } = useRawUserStore(({ user }) => user);
  const { onEventSwitch } = useEventSwitch();
  const { handleConsultCardClicked } = useConsultCardClicked();
  const [{ context }, pageActions] = useEventSwitchActionsHook();
  const { state: appointment, actions: appointmentActions } = useGeAppointmentDetails();
  const { setHomeRefetch } = useHomePageRefetch();
  const cardReports = usePersonalizedCards({ entryPoint: PAGE_NAME });

  return [
    {
      context: {
        pageName: PAGE_NAME,
        greetingMessage: isLoggedIn ? `Hi ${firstName}` : undefined,
        isNewUser: repeatUser,
        isFutureAppointmentLoading: appointment.isFutureAppointmentLoading,
        ...context,
      },
    },
    {
      ...createHomeActions({ onEventSwitch, handleConsultCardClicked, ...appointmentActions }),
      ...cardReports,
      setHomeRefetch,
      restockClicked: pageActions.onCtaClick,
      onProgressTrackerCardClick: pageActions.onCtaClick,
      ...pageActions,
    },
  ] as const;
}
