import { useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { useRawUserStore } from '@/session/user';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useGeAppointmentDetails } from '@/stores/appointments';
import { useEventSwitchActionsHook, usePersonalizedCards } from '@/widgets/actions';

import { createHomeActions } from './homeActions';

const TIME_OF_THE_REFRESH_SIGN = 1000;

/** What the home page, and any other page with its widgets, tells them and does for them. */
export function useHomeActions() {
  const { isLoggedIn, firstName, repeatUser } = useRawUserStore(({ user }) => user);
  const { onEventSwitch } = useEventSwitch();
  const [{ context }, pageActions] = useEventSwitchActionsHook();
  const { state: appointment, actions: appointmentActions } = useGeAppointmentDetails();
  const { setHomeRefetch } = useHomePageRefetch();
  const cardReports = usePersonalizedCards({ entryPoint: 'home' });

  const { handleRefetchAppConfig } = useReFetchAppConfig('Feed Page');
  const [refreshing, setRefreshing] = useState(false);
  function onRefresh(): void {
    setRefreshing(true);
    void handleRefetchAppConfig();
    setTimeout(() => setRefreshing(false), TIME_OF_THE_REFRESH_SIGN);
  }

  return [
    {
      refreshing,
      context: {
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
      onRefresh,
      restockClicked: pageActions.onCtaClick,
      onProgressTrackerCardClick: pageActions.onCtaClick,
      ...pageActions,
    },
  ] as const;
}
