import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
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

/** The customer's confirmed appointment on a page of the server. */
export function ConfirmAppointmentCardWrapper({ widgetData }: { widgetData?: IConfirmedAppointment | null }) {
  const details = recordOf(widgetData?.details);
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { setHomeRefetch } = useHomePageRefetch();
  const [isCancelled, setIsCancelled] = useState(false);
  const { handleCancelAppointment, isLoading } = useCancelAppointment({
    payload: { appointmentId: textOf(details?.appointmentId) },
    onHandleCancelAppointment() {
      setIsCancelled(true);
      setHomeRefetch(true);
    },
  });
  if (!details) return null;

  return (
    <ConfirmAppointmentCard
      // A cancelled one stays veiled until the page has loaded anew.
      state={{ cta: widgetData?.cta, header: widgetData?.header, details, showLoader: isLoading || isCancelled }}
      actions={{
        handleCancelAppointment,
        handleRescheduleAppointment: () => navigate(SCREENS.SECOND_OPINION),
        handleUploadImagePress: () =>
          navigate(SCREENS.UPLOAD_IMAGES, {
            category: 'hair',
            scheduleToken: details.scheduleToken,
            shouldRefetchHomePage: true,
          }),
      }}
      ifApplyMarginHorizontal
    />
  );
}
