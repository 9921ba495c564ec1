import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppConfigStore } from '@/config/appConfig';
import { namedRoute } from '@/core/navigation/namedRoute';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { readBottomTabs } from '@/navigation/tabs/readBottomTabs';
import { useRawUserStore } from '@/session/user';

interface IGuestLogin {
  /** False while the screen has other things to find out first. */
  isDue?: boolean;
  /** They must lead back to this screen. */
  loginParams?: object;
}

/** Where a guest may go instead. Nowhere, if the app has no other tab. */
function findOtherTab(ownName: string) {
  const { tabs } = readBottomTabs(useAppConfigStore.getState().appConfig?.bottomTabs);
  const others = tabs.map(({ name }) => name).filter((name) => name !== ownName);
  const screen = others.includes(SCREENS.HOME) ? SCREENS.HOME : others[0];
  return screen ? namedRoute(SCREENS.ROOT, { screen }) : undefined;
}

/** Each link that leads to a screen, or to its tab, brings new ones. The way back from the login leaves them. */
const paramsInFront = () => navigationRef.getRootState()?.routes.at(-1)?.params;

/** For a screen that isn't for guests: they get the login once, and the home tab when they come back from it as a guest. */
export function useGuestLogin({ isDue = true, loginParams }: IGuestLogin = {}): void {
  const navigation = useNavigation();
  const { name } = useRoute();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isLoginRead = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const asked = useRef<{ params?: object }>(undefined);
  const openLogin = useEffectEvent(() =>
    navigation.navigate(SCREENS.AUTH, loginParams ?? { shouldSkipSignUpOrLoginNavigation: true }),
  );

  useEffect(() => {
    if (isLoggedIn) asked.current = undefined;
    if (isLoggedIn || !isLoginRead || !isFocused || !isDue) return;
    const params = paramsInFront();
    const isBack = asked.current && asked.current.params === params;
    const otherTab = isBack ? findOtherTab(name) : undefined;
    // On new tabs: from there the back key would lead here again, and so to the login.
    if (otherTab) navigationRef.resetRoot({ index: 0, routes: [otherTab] });
    else openLogin();
    asked.current = { params };
  }, [isDue, isFocused, isLoggedIn, isLoginRead, name]);
}
