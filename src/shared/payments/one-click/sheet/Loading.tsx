import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

/** Fills the sheet while the order's summary is on its way. */
export function Loading({ source = '', message = '' }: { source?: string; message?: string }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View aria-busy style={styles.area}>
      <View style={styles.animation}>
        <AnimationPlayer source={{ uri: source }} autoPlay loop speed={1} style={styles.animation} />
      </View>
      <Typography variant="body-base-bold" style={styles.message}>
        {message}
      </Typography>
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    area: { minHeight: DIMENSION.window.height * 0.7, alignItems: 'center', justifyContent: 'center' },
    animation: { width: SIZE[40], height: SIZE[40] },
    message: { maxWidth: SIZE[40], textAlign: 'center' },
  });
