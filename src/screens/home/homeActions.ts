import get from 'es-toolkit/compat/get';

import { type ActionData, type useEventSwitch } from '@/actions';
import { openWhatsAppChat } from '@/actions/device';
import { useAppConfigStore } from '@/config/appConfig';
import { logError } from '@/core/errors/logError';
import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { textOf } from '@/lumo/src/utils/serverData';
import { generateHabitWebViewUrl } from '@/session/own-addresses';
import { checkIsLoggedIn } from '@/session/user';
import { createCardActions } from '@/shared/home/cardActions';
import type { useGeAppointmentDetails } from '@/stores/appointments';
import { analytics, EVENT_MAP, HABIT_WIDGET, triggerAllAnalyticsEvents } from '@/utils/analytics';

interface IHabitCardAction {
  action?: string;
  actionData?: ActionData | null;
  /** Page of the habit site that opens when there is no `btnAction`. */
  ctaAction?: string;
  btnAction?: string;
  btnActionData?: ActionData | null;
  /** The page shows rewards, which may have a tab of their own. */
  isOpenRewards?: boolean;
  code?: string;
  event?: string;
  category?: string;
}

interface ITools extends ReturnType<typeof useEventSwitch> {
  handleGetAppointmentDetails: ReturnType<typeof useGeAppointmentDetails>['actions']['handleGetAppointmentDetails'];
}

const hasRewardsTab = (): boolean =>
  (useAppConfigStore.getState().appConfig?.bottomTabs?.tabs ?? []).some(({ label }) => label === 'Rewards');

/** What widgets can ask of the home page, besides what every page does for them. */
export function createHomeActions({ onEventSwitch, handleGetAppointmentDetails }: ITools) {
  const run = (action: unknown, data?: ActionData | null, code?: string): void =>
    void onEventSwitch(textOf(action), data, code).catch(logError);

  async function openHabitPage(url: string, isRewardsPage: boolean, code = ''): Promise<void> {
    const params = { url: await generateHabitWebViewUrl(url, code), trackerCode: code };
    navigate(isRewardsPage ? SCREENS.WEBPAGE_TRACKER : SCREENS.WEBPAGE, params);
  }

  function onHabitHairTrackerClick(card: IHabitCardAction) {
    const { action, actionData, btnAction, btnActionData, code, category } = card;
    const page = textOf(btnAction ? btnActionData?.url : card.ctaAction);
    const isRewardsPage = Boolean(card.isOpenRewards) && page.startsWith('/habit') && hasRewardsTab();
    if (action === 'APP_NAV' && actionData) run(action, actionData);
    else if (!btnAction || (btnAction === 'WEB_VIEW' && isRewardsPage)) {
      openHabitPage(page, isRewardsPage, code).catch(logError);
    } else run(btnAction, btnActionData, code);
    triggerAllAnalyticsEvents(textOf(card.event), { category, code }, HABIT_WIDGET);
  }

  /** Whoever has an appointment finds it in the tab of consultations; others book one. */
  async function onTalkToDoctorNow(): Promise<void> {
    if (!checkIsLoggedIn()) {
      navigate(SCREENS.AUTH, { signUpNavigationRoute: SCREENS.HOME, loginNavigationRoute: SCREENS.HOME });
      return;
    }
    analytics.trigger(EVENT_MAP.BOOK_APPOINTMENT_CLICKED, { isLoggedIn: true, 'Entry point': 'Home Page' });
    const found = await handleGetAppointmentDetails();
    if (get(found, 'appointmentData.data.appointmentId')) navigate(SCREENS.ROOT, { screen: SCREENS.SECOND_OPINION });
    else navigate(SCREENS.SECOND_OPINION);
  }

  return {
    ...createCardActions({ onEventSwitch, entryPoint: 'Home' }),
    onHabitHairTrackerClick,
    onTalkToDoctorNow,
    onTalkToWellnessCoach: ({ phoneNumber, whatsappMessage }: { phoneNumber?: string; whatsappMessage?: string }) =>
      openWhatsAppChat(phoneNumber, whatsappMessage),
    onHabitHomePageLoad: (event: string, category?: string, code?: string) =>
      triggerAllAnalyticsEvents(event, { category, code }, HABIT_WIDGET),
  };
}
