import { useEventSwitch } from '@/actions';
import { useRawUserStore } from '@/session/user';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useGeAppointmentDetails } from '@/stores/appointments';
import { useEventSwitchActionsHook, usePersonalizedCards } from '@/widgets/actions';

import { createHomeActions } from './homeActions';

/** In events. */
const PAGE_NAME = 'home';

/** What the home page, and any other page with its widgets, tells them and does for them. */
export function useHomeActions() {
  const { isLoggedIn, firstName, repeatUser } = useRawUserStore(({ user }) => user);
  const { onEventSwitch } = useEventSwitch();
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
      ...createHomeActions({ onEventSwitch, ...appointmentActions }),
      ...cardReports,
      setHomeRefetch,
      restockClicked: pageActions.onCtaClick,
      onProgressTrackerCardClick: pageActions.onCtaClick,
      ...pageActions,
    },
  ] as const;
}
