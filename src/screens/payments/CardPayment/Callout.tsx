/*
 * Draws a strip with the text and icon of the callout in the rewards store. It takes no props, so
 * whatever writes the callout decides what shows, and the live region lets screen readers announce
 * a change.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { useRewardsStore } from '@/stores/payments';

/** Whether the chosen reward holds for the typed card. */
export function Callout() {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK, WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  // The empty object lets a missing callout reach the null return below. Black applies only when
  // the callout brings no colour.
  const { text, icon, backgroundColor = BLACK } = useRewardsStore(({ callout }) => callout?.calloutData) ?? {};
  if (!text && !icon) return null;
  return (
    <View role="alert" aria-live="polite" style={[styles.strip, { backgroundColor }]}>
      {!!icon && <OptimizedImage source={{ uri: icon }} viewWidth="SMALL" style={styles.icon} />}
      <Typography variant="tag-regular" color={WHITE} style={styles.text}>
        <RenderHtml>{text}</RenderHtml>
      </Typography>
    </View>
  );
}

/**
 * The text may shrink, so a long one wraps beside the icon instead of running past the strip.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1],
    },
    icon: { width: SIZE[2.25], height: SIZE[2.25] },
    text: { flexShrink: 1 },
  });
