import type { IAppConfig } from '@/config/appConfig';
import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';

import type { INavigationTarget } from '../state';
import { getIsOnBoardingSeenFromStorage } from './seenFlows';

type InitialAppNav = IAppConfig['initialAppNav'] | null;

async function isOnboardingDue(initialAppNav: InitialAppNav): Promise<boolean> {
  if (!initialAppNav?.flowId || initialAppNav.screen !== SCREENS.ON_BOARDING) return false;
  return initialAppNav.enforceOnboarding === true || !(await getIsOnBoardingSeenFromStorage(initialAppNav.flowId));
}

/** `linkTarget` is where the link that opened the app leads. It waits until an onboarding flow that is due is over. */
export async function chooseFirstScreen(
  linkTarget: INavigationTarget | null,
  initialAppNav: InitialAppNav,
): Promise<INavigationTarget> {
  const tabs = { screen: SCREENS.ROOT };
  if (!linkTarget) return tabs;

  const hasLink = !linkTarget.blankNav;
  // A login by link ends when its token does.
  if (hasLink && linkTarget.screen === SCREENS.AUTO_LOGIN) return linkTarget;
  if (await isOnboardingDue(initialAppNav)) {
    const onboarding = { screen: SCREENS.ON_BOARDING, flowId: initialAppNav?.flowId };
    return hasLink ? { ...onboarding, navDataPostOnBoarding: linkTarget } : onboarding;
  }
  if (hasLink) return linkTarget;
  const { screen } = initialAppNav ?? {};
  return screen && screen !== SCREENS.ON_BOARDING ? { ...initialAppNav, screen } : tabs;
}

/** The action that makes a target the app's only screen. */
export function resetTo({ screen, nestedScreen, ...params }: Partial<INavigationTarget>): IAppAction {
  if (!screen) return { action: 'RESET_NAV_STACK', actionData: pathTo(SCREENS.ROOT) };
  return {
    action: 'RESET_NAV_STACK',
    actionData: { path: screen, ...(nestedScreen && { screen: nestedScreen }), ...params },
  };
}
