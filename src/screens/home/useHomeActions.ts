import { useEventSwitch } from '@/actions';
import { useRawUserStore } from '@/session/user';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useGeAppointmentDetails } from '@/stores/appointments';
import { useEventSwitchActionsHook, usePersonalizedCards } from '@/widgets/actions';

import { createHomeActions } from './homeActions';

/** What the home page tells its widgets and does for them. Another page that shows them gives its name for their events. */
export function useHomeActions(otherPage?: string) {
  const pageName = otherPage ?? 'home';
  const { isLoggedIn, firstName, repeatUser } = useRawUserStore(({ user }) => user);
  const { onEventSwitch } = useEventSwitch();
  const [{ context }, pageActions] = useEventSwitchActionsHook();
  const { state: appointment, actions: appointmentActions } = useGeAppointmentDetails();
  const { setHomeRefetch } = useHomePageRefetch();
  const cardReports = usePersonalizedCards({ entryPoint: pageName });

  return [
    {
      context: {
        pageName,
        greetingMessage: isLoggedIn ? `Hi ${firstName}` : undefined,
        isNewUser: repeatUser,
        isFutureAppointmentLoading: appointment.isFutureAppointmentLoading,
        ...context,
      },
    },
    {
      ...createHomeActions({ onEventSwitch, otherPage, ...appointmentActions }),
      ...cardReports,
      setHomeRefetch,
      restockClicked: pageActions.onCtaClick,
      onProgressTrackerCardClick: pageActions.onCtaClick,
      ...pageActions,
    },
  ] as const;
}
