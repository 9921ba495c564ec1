import { useTabBarHeight } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Platform, View } from 'react-native';

import { useTabBarHeightStore } from '../state';

/** Tells what floats over the screens how high the bar is. */
export function BottomTabProcessor({ children }: { children: ReactNode }) {
  const height = useTabBarHeight();
  const setTabBarHeight = useTabBarHeightStore((state) => state.setTabBarHeight);
  useEffect(() => {
    if (height) setTabBarHeight(height);
  }, [height, setTabBarHeight]);
  return Platform.OS === 'web' ? <TabInBrowser>{children}</TabInBrowser> : children;
}

/** Phones take the other tabs off the screen. A browser would leave them below it, in reach of the keyboard. */
function TabInBrowser({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  return <View style={{ flex: 1, display: isShown ? 'flex' : 'none' }}>{children}</View>;
}
