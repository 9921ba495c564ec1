import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useTheme } from '@/lumo/src/theme';
import { WebComponent } from '@/screens/account/web-page/WebComponent';

export function WebSheet({ closeBottomSheet, ...sent }: { closeBottomSheet: () => void }) {
  const { SIZE } = useTheme().DLS;

  // Its page may lead the app to a screen, even to the one below, which the sheet would cover.
  const close = useEffectEvent(closeBottomSheet);
  useEffect(() => {
    const shown = () => navigationRef.isReady() && navigationRef.getCurrentRoute();
    const below = shown();
    return navigationRef.addListener('state', () => below && shown() !== below && close());
  }, []);

  return (
    <View style={{ alignSelf: 'stretch', flexShrink: 1, paddingBottom: SIZE[1] }}>
      <WebComponent params={{ nativeId: 'web-component', ...sent }} />
    </View>
  );
}
