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

/** For a screen that isn't for guests: they get the login once, and the home tab when they come back from it as a guest. */
export function useGuestLogin({ isDue = true, loginParams }: IGuestLogin = {}): void {
  const navigation = useNavigation();
  const { key, name } = useRoute();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isLoginRead = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const hasAsked = useRef(false);
  const openLogin = useEffectEvent(() =>
    navigation.navigate(SCREENS.AUTH, loginParams ?? { shouldSkipSignUpOrLoginNavigation: true }),
  );

  // The login leaves the tab in front. Once a link has led to another one, the next visit begins anew.
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (state?.type === 'tab' && state.routes[state.index]?.key !== key) hasAsked.current = false;
      }),
    [key, navigation],
  );
  useEffect(() => {
    if (isLoggedIn) hasAsked.current = false;
    if (isLoggedIn || !isLoginRead || !isFocused || !isDue) return;
    const otherTab = hasAsked.current ? findOtherTab(name) : undefined;
    // On new tabs: from there the back key would lead here again, and so to the login.
    if (otherTab) navigationRef.resetRoot({ index: 0, routes: [otherTab] });
    else openLogin();
    hasAsked.current = !otherTab;
  }, [isDue, isFocused, isLoggedIn, isLoginRead, name]);
}
