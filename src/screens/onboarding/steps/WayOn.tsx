import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** Under a dead end without "Skip": the flow covers the whole app, and would come back at every start. */
export function WayOn({ onPress }: { onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.footer}>
      <Button fullWidth label="Continue" onPress={onPress} />
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ footer: { width: '100%', maxWidth: SIZE[60], alignSelf: 'center', padding: SIZE[2] } });
