import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useAppActions } from '@/actions';
import { useAppConfigStore } from '@/config/appConfig';
import FeedAppShell from '@/lumo/src/components/common/FeedAppShell';
import { useTheme } from '@/lumo/src/theme';

import { takeLaunchTarget } from '../links/usedOnce';
import { useAppLaunchStore } from '../state';
import { chooseFirstScreen, resetTo } from './chooseFirstScreen';

/** Waits for the launch link, then makes way for the first screen. */
export function BaseScreen() {
  const { SIZE } = useTheme().DLS;
  const { handleAppAction } = useAppActions();
  const isResolved = useAppLaunchStore((state) => state.isAppDeepLinkResolved);

  const openFirstScreen = useEffectEvent(async () => {
    const target = await chooseFirstScreen(takeLaunchTarget(), useAppConfigStore.getState().appConfig?.initialAppNav);
    // The container takes no action before its own effects have run. That is after this screen's, yet before any wait ends.
    void handleAppAction(resetTo(target));
  });
  // A link is resolved once and stays it, so this runs once. A better answer that comes later moves nobody.
  useEffect(() => {
    if (isResolved) void openFirstScreen();
  }, [isResolved]);

  return (
    <View style={{ flex: 1, paddingTop: SIZE[3], paddingHorizontal: SIZE[0.5] }}>
      <FeedAppShell />
    </View>
  );
}
