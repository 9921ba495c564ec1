import { View } from 'react-native';

import { text } from '@/core/shape';
import { useTheme } from '@/lumo/src/theme';
import { WebComponent } from '@/screens/account/web-page/WebComponent';

export function WebSheet(sent: Readonly<Record<string, unknown>>) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ alignSelf: 'stretch', flexShrink: 1, paddingBottom: SIZE[1] }}>
      {/* Another page doesn't inherit the height that this one asked for. */}
      <WebComponent key={text(sent.url)} params={{ nativeId: 'web-component', ...sent }} />
    </View>
  );
}
