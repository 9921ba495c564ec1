import type { IAppConfig } from '@/config/appConfig';
import { SCREENS } from '@/core/navigation/screenNames';
import { chooseFirstScreen } from '@/navigation/first-screen/chooseFirstScreen';
import { type INavigationTarget, useAppLaunchStore, useCurrentScreen } from '@/navigation/state';
import { readBottomTabs } from '@/navigation/tabs/readBottomTabs';
import { homePageAhead } from '@/screens/home/homePage';

async function isHomeFirst(linkTarget: INavigationTarget, appConfig: IAppConfig): Promise<boolean> {
  if (appConfig.forceUpdate?.shouldForceUpdate === true) return false;
  const { screen, nestedScreen } = await chooseFirstScreen(linkTarget, appConfig.initialAppNav);
  const first = screen === SCREENS.ROOT ? nestedScreen || readBottomTabs(appConfig.bottomTabs).initialRoute : screen;
  return first === SCREENS.HOME;
}

const ON_THE_WAY_HOME: readonly string[] = ['', SCREENS.BASE_SCREEN, SCREENS.ROOT, SCREENS.HOME];

/** Sends the home page's requests off while the app's root is still being drawn. */
export async function fetchHomeAhead(linkTarget: INavigationTarget, appConfig: IAppConfig): Promise<void> {
  homePageAhead.drop();
  if (!(await isHomeFirst(linkTarget, appConfig)) || !useAppLaunchStore.getState().showRootAppShell) return;
  homePageAhead.start();
  // Behind another screen the page would grow old.
  const stop = useCurrentScreen.subscribe(({ currentScreenName }, before) => {
    if (currentScreenName === before.currentScreenName || ON_THE_WAY_HOME.includes(currentScreenName)) return;
    stop();
    homePageAhead.drop();
  });
}
