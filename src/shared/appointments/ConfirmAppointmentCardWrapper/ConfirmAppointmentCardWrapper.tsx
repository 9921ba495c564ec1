import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import {
  ConfirmAppointmentCard,
  type IConfirmAppointmentCardProps,
} from '@/shared/appointments/ConfirmAppointmentCard';
import { useHomePageRefetch } from '@/stores/app-utilities';
import { useCancelAppointment } from '@/stores/appointments';

type ICard = NonNullable<IConfirmAppointmentCardProps['state']>;

interface IConfirmedAppointment extends Pick<ICard, 'cta' | 'header'> {
  details?: (NonNullable<ICard['details']> & { appointmentId?: string; scheduleToken?: string }) | null;
}

/** The card of a confirmed appointment, with its cancellation and the screens that it leads to. */
export function ConfirmAppointmentWrapper({
  details,
  cta,
  header,
  ifApplyMarginHorizontal,
}: IConfirmedAppointment & Pick<IConfirmAppointmentCardProps, 'ifApplyMarginHorizontal'>) {
  const { navigate } = useNavigation();
  const { setHomeRefetch } = useHomePageRefetch();
  const [isCancelled, setIsCancelled] = useState(false);
  const { handleCancelAppointment, isLoading } = useCancelAppointment({
    payload: { appointmentId: textOf(details?.appointmentId) },
    onHandleCancelAppointment() {
      setIsCancelled(true);
      setHomeRefetch(true);
    },
  });
  // A cancelled one stays veiled until the page has loaded anew.
  const showLoader = isLoading || isCancelled;

  return (
    <ConfirmAppointmentCard
      state={{ cta, header, details, showLoader }}
      actions={{
        // The menu lies above the veil, and a second call would be refused.
        handleCancelAppointment: showLoader ? undefined : handleCancelAppointment,
        handleRescheduleAppointment: () => navigate(SCREENS.ROOT, { screen: CONSULT_AREA }),
        handleUploadImagePress: () =>
          navigate(SCREENS.UPLOAD_IMAGES, {
            category: 'hair',
            scheduleToken: details?.scheduleToken,
            shouldRefetchHomePage: true,
          }),
      }}
      ifApplyMarginHorizontal={ifApplyMarginHorizontal}
    />
  );
}

/** The same on a page of the server. */
export function ConfirmAppointmentCardWrapper({ widgetData }: { widgetData?: IConfirmedAppointment | null }) {
  const details = recordOf(widgetData?.details);
  if (!details) return null;
  return (
    <ConfirmAppointmentWrapper
      details={details}
      cta={widgetData?.cta}
      header={widgetData?.header}
      ifApplyMarginHorizontal
    />
  );
}
