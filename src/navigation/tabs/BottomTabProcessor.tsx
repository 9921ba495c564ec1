import { useTabBarHeight } from '@react-navigation/bottom-tabs';
import { type ReactNode, useEffect } from 'react';

import { useTabBarHeightStore } from '../state';

/** Tells what floats over the screens how high the bar is. */
export function BottomTabProcessor({ children }: { children: ReactNode }) {
  const height = useTabBarHeight();
  const setTabBarHeight = useTabBarHeightStore((state) => state.setTabBarHeight);
  useEffect(() => {
    if (height) setTabBarHeight(height);
  }, [height, setTabBarHeight]);
  return children;
}
