import { RouteActions } from '@/core/navigation/routeActions';
import { CONSULT_AREA, SCREENS } from '@/core/navigation/screenNames';

interface IVisitor {
  isLoggedIn: boolean;
  emailRegistered?: boolean;
  scheduledAvailable?: boolean;
  categoryFromUrl: string;
}

const { AUTH, QUESTIONS_INTERSTITIAL, ROOT, SECOND_OPINION } = SCREENS;

/** Nothing while it isn't known whether the customer has an appointment. */
export function wayOn({ isLoggedIn, emailRegistered, scheduledAvailable, categoryFromUrl }: IVisitor) {
  if (!isLoggedIn) {
    return RouteActions.navigate(AUTH, {
      signUpNavigationRoute: QUESTIONS_INTERSTITIAL,
      loginNavigationRoute: QUESTIONS_INTERSTITIAL,
      navigationRouteParams: { categoryFromUrl },
    });
  }
  if (scheduledAvailable === undefined) return undefined;
  // Always a replacement: left on the stack, it would send whoever goes back on again.
  if (!emailRegistered) {
    return RouteActions.replace(ROOT, { screen: SECOND_OPINION, fromScreen: QUESTIONS_INTERSTITIAL, categoryFromUrl });
  }
  return scheduledAvailable
    ? RouteActions.replace(ROOT, { screen: CONSULT_AREA })
    : RouteActions.replace(SECOND_OPINION);
}
