/*
 * Draws a coloured strip with a text and, before or after it, an icon in a rounded block. The
 * position decides where the icon stands, which of its sides is rounder and whether the strip
 * needs extra room at its end.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/**
 * All of these are optional. The position falls back to "trailing", so a banner that doesn't give
 * one still has its icon block.
 */
interface IInfoBannerProps {
  text?: string;
  iconUrl?: string;
  /** Of the icon: "leading" or "trailing". With any other there is none. */
  position?: string;
  backgroundColor?: string;
  iconBackgroundColor?: string;
  textColor?: string;
  /**
   * Applied last, so these win over the banner's own styles and its background colour.
   */
  bannerStyles?: StyleProp<ViewStyle>;
}

export function InfoBanner({
  text,
  iconUrl,
  position = 'trailing',
  backgroundColor,
  iconBackgroundColor,
  textColor,
  bannerStyles,
}: IInfoBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isLeading = position === 'leading';
  // The corners towards the text get the larger radius: the right ones for a leading icon, the
  // left ones otherwise.
  const icon = (
    <View
      style={[
        styles.iconBlock,
        isLeading ? styles.roundRight : styles.roundLeft,
        { backgroundColor: iconBackgroundColor },
      ]}
    >
      <OptimizedImage source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />
    </View>
  );
  return (
    <View style={[styles.banner, isLeading && styles.freeEnd, { backgroundColor }, bannerStyles]}>
      {isLeading && icon}
      <Typography variant="subheading-regular" color={textColor} style={styles.text}>
        {text}
      </Typography>
      {position === 'trailing' && icon}
    </View>
  );
}

/**
 * Used for the strip and for both sides of the icon block, which keeps the block square. With a
 * padding of 26 on each side, 80 - 52 = 28 remains for the icon.
 */
const HEIGHT = 80;

const generateStyles = ({ DLS: { BORDER_RADIUS } }: ITheme) =>
  StyleSheet.create({
    banner: {
      width: '100%',
      height: HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
    },
    freeEnd: { paddingRight: 20 },
    iconBlock: { width: HEIGHT, height: HEIGHT, padding: 26, borderRadius: 200 },
    roundLeft: { borderTopLeftRadius: 500, borderBottomLeftRadius: 500 },
    roundRight: { borderTopRightRadius: 500, borderBottomRightRadius: 500 },
    icon: { flex: 1 },
    text: { width: '75%', flexShrink: 1, marginLeft: 20 },
  });
