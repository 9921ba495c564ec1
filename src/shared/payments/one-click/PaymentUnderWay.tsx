import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

/** Keeps the page from filling the cart that is being paid for. No modal, since the provider opens over it. */
export function PaymentUnderWay() {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <View accessibilityViewIsModal style={[StyleSheet.absoluteFill, styles.veil]}>
      <ActivityIndicator size="large" color={PRIMARY[500]} accessibilityLabel="Your payment is under way" />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    veil: { zIndex: 1, justifyContent: 'center', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.WHITE, 0.7) },
  });
