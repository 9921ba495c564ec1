/*
 * Builds the actions that widgets can call on the home page: those shared by cards, with Home as
 * their entry point, and those for reaching a doctor or a wellness coach. The caller passes in
 * what the hooks returned, so the actions are plain functions that can run outside a render.
 */
import get from 'es-toolkit/compat/get';

import type { useEventSwitch } from '@/actions';
import { openWhatsAppChat } from '@/actions/device';
import { navigate, watchPage } from '@/core/navigation/navigationRef';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';
import { createCardActions, type useConsultCardClicked } from '@/shared/home/cardActions';
import type { useGeAppointmentDetails } from '@/stores/appointments';
import { analytics, EVENT_MAP } from '@/utils/analytics';

interface ITools extends ReturnType<typeof useEventSwitch>, ReturnType<typeof useConsultCardClicked> {
  handleGetAppointmentDetails: ReturnType<typeof useGeAppointmentDetails>['actions']['handleGetAppointmentDetails'];
}

/** What widgets can ask of the home page, besides what every page does for them. */
export function createHomeActions({ handleGetAppointmentDetails, ...tools }: ITools) {
  /** Whoever has an appointment finds it in the tab of consultations; others book one. */
  async function onTalkToDoctorNow(): Promise<void> {
    if (!checkIsLoggedIn()) {
      navigate(SCREENS.AUTH, { signUpNavigationRoute: SCREENS.HOME, loginNavigationRoute: SCREENS.HOME });
      return;
    }
    analytics.trigger(EVENT_MAP.BOOK_APPOINTMENT_CLICKED, { isLoggedIn: true, 'Entry point': 'Home Page' });
    // Has to be taken before the request, while the customer is still on the page. A late answer
    // then doesn't pull them away from wherever they have gone since.
    const isStillThere = watchPage();
    const found = await handleGetAppointmentDetails();
    if (!isStillThere()) return;
    // get gives undefined when a step of the path is missing, so an answer without an appointment,
    // or no answer at all, leads to booking.
    if (get(found, 'appointmentData.data.appointmentId')) navigate(SCREENS.ROOT, { screen: CONSULT_AREA });
    else navigate(SCREENS.SECOND_OPINION);
  }

  // The shared actions are spread first, so a name given here would win over the same name among
  // them.
  return {
    ...createCardActions({ ...tools, entryPoint: 'Home' }),
    onTalkToDoctorNow,
    onConsultNowClicked: onTalkToDoctorNow,
    onTalkToWellnessCoach: ({ phoneNumber, whatsappMessage }: { phoneNumber?: string; whatsappMessage?: string }) =>
      openWhatsAppChat(phoneNumber, whatsappMessage),
  };
}
