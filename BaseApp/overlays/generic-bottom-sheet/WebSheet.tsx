import { View } from 'react-native';

import { useTheme } from '@/lumo/src/theme';
import { WebComponent } from '@/screens/account/web-page/WebComponent';

export function WebSheet(sent: Readonly<Record<string, unknown>>) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ alignSelf: 'stretch', flexShrink: 1, paddingBottom: SIZE[1] }}>
      <WebComponent params={{ nativeId: 'web-component', ...sent }} />
    </View>
  );
}
