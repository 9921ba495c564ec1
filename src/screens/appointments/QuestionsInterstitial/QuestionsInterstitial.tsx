import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { record, text } from '@/core/shape';
import ConsultAppShell from '@/lumo/src/components/common/ConsultAppShell';
import type { IScreenProps } from '@/navigation/routeTable';
import { useRawUserStore } from '@/session/user';
import { futureAppointment, useGeAppointmentDetails } from '@/stores/appointments';

import { wayOn } from './wayOn';

export const linkParams = record({ categoryFromUrl: text });

/** Where a link to the consultations leads: on to them once the customer is known, through the login if need be. */
export function QuestionsInterstitial({ navigation, route }: IScreenProps) {
  const categoryFromUrl = linkParams(route.params)?.categoryFromUrl ?? '';
  const { user, isUserHydration } = useRawUserStore();
  const { isLoggedIn, emailRegistered } = user;
  const isUnknown = isUserHydration && !isLoggedIn;
  const { handleGetAppointmentDetails } = useGeAppointmentDetails().actions;
  /** Unset until the back end has been asked. */
  const [scheduledAvailable, setScheduledAvailable] = useState<boolean>();

  const ask = useEffectEvent(handleGetAppointmentDetails);
  useEffect(() => {
    if (!isLoggedIn) return undefined;
    let isWanted = true;
    void ask().then((found) => {
      const next = futureAppointment(found?.appointmentData.data);
      if (isWanted) setScheduledAvailable(next?.scheduledAppointAvailable ?? false);
    });
    return () => {
      isWanted = false;
      setScheduledAvailable(undefined);
    };
  }, [isLoggedIn]);

  // Under the login it waits: a replacement would hit whichever screen is on top.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || isUnknown) return;
    const way = wayOn({ isLoggedIn, emailRegistered, scheduledAvailable, categoryFromUrl });
    if (way) navigation.dispatch(way);
  }, [isFocused, isUnknown, isLoggedIn, emailRegistered, scheduledAvailable, categoryFromUrl, navigation]);

  return <ConsultAppShell />;
}
