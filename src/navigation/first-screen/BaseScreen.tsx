import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';

import type { IScreenProps } from '../routeTable';
import { useAppLaunchStore } from '../state';

/** Waits for the launch link, then makes way for the first screen. */
export function BaseScreen({ navigation }: IScreenProps) {
  const isResolved = useAppLaunchStore((state) => state.isAppDeepLinkResolved);
  useEffect(() => {
    if (!isResolved) return undefined;
    // The container takes no action before its own effects have run, which is after those of its screens.
    const timer = setTimeout(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Root' }] })));
    return () => clearTimeout(timer);
  }, [isResolved, navigation]);
  return <FeedAppShell />;
}
