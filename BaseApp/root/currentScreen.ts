import { navigationRef } from '@/core/navigation/navigationRef';
import { useCurrentScreen } from '@/navigation/state';
import { apxor } from '@/platform/marketing/apxor';

export function reportCurrentScreen(): void {
  const name = navigationRef.getCurrentRoute()?.name;
  if (name) apxor.trackScreen(name);
}

/** After each change of the navigation, be it only of a screen's parameters. */
export function recordCurrentScreen(): void {
  const { currentScreenName, setPreviousScreen, setCurrentScreen } = useCurrentScreen.getState();
  setPreviousScreen(currentScreenName);
  setCurrentScreen(navigationRef.getCurrentRoute()?.name ?? '');
  reportCurrentScreen();
}
