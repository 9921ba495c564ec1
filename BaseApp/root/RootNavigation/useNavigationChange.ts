/*
 * Registers two listeners for as long as the calling component is mounted. One pushes the index of
 * the navigation state to analytics, the other decides whether a back press is handled here.
 */
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { showToast } from '@/core/toast';
import { useCurrentScreen } from '@/navigation/state';
import { exit } from '@/platform/app';
import { analytics } from '@/utils/analytics';

const SECOND_PRESS_WITHIN = 4000;

function isOnFirstTab(): boolean {
  const { currentScreenName, bottomTabInitialRoute } = useCurrentScreen.getState();
  return currentScreenName === bottomTabInitialRoute && !navigationRef.canGoBack();
}

/** Reports how deep the customer is in the app, and closes the app on the second press of the back button in a row. */
export function useNavigationChange(): void {
  // `addListener` returns its own unsubscribe function, which the effect hands on as its cleanup.
  useEffect(
    () => navigationRef.addListener('state', ({ data }) => analytics.push({ routeStep: data.state?.index ?? 0 })),
    [],
  );

  useEffect(() => {
    // The pending timer is also the flag: while it is set, a first press still counts.
    let firstPress: ReturnType<typeof setTimeout> | undefined;
    const forgetFirstPress = () => {
      clearTimeout(firstPress);
      firstPress = undefined;
    };
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      // False passes the press on to the listeners registered before this one.
      if (!isOnFirstTab()) return false;
      if (firstPress) {
        forgetFirstPress();
        exit();
      } else {
        showToast({ type: 'info', text1: 'Press back again to exit', visibilityTime: SECOND_PRESS_WITHIN });
        firstPress = setTimeout(forgetFirstPress, SECOND_PRESS_WITHIN);
      }
      return true;
    });
    return () => {
      // Otherwise the timer would outlive the hook.
      forgetFirstPress();
      subscription.remove();
    };
  }, []);
}
