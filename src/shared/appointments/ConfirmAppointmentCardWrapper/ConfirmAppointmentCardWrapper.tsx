import { useNavigation } from '@react-navigation/native';

import { useUntilNextAnswer } from '@/core/answers';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';
import {
  ConfirmAppointmentCard,
  type IConfirmAppointmentCardProps,
} from '@/shared/appointments/ConfirmAppointmentCard';
import { cancelAppointment, useIsAppointmentChanging } from '@/stores/appointments';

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
  const appointmentId = textOf(details?.appointmentId);
  const [cancelledId, setCancelledId] = useUntilNextAnswer<string | undefined>(undefined);
  const isChanging = useIsAppointmentChanging({ appointmentId, scheduleToken: details?.scheduleToken });
  // A cancelled one stays veiled: not every page that shows the card loads anew.
  const showLoader = isChanging || cancelledId === appointmentId;

  async function cancel(): Promise<void> {
    // Before the home page is asked anew, whose answer then counts.
    setCancelledId(appointmentId);
    if (!(await cancelAppointment(appointmentId, () => 'Please try cancelling again!'))) setCancelledId(undefined);
  }

  return (
    <ConfirmAppointmentCard
      state={{ cta, header, details, showLoader }}
      actions={{
        // The menu lies above the veil, and a second call would be refused.
        handleCancelAppointment: cancelledId === appointmentId ? undefined : () => void cancel(),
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
  const card = recordOf(widgetData);
  return card && <ConfirmAppointmentWrapper {...card} ifApplyMarginHorizontal />;
}
