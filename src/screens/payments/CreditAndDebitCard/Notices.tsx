/*
 * Draws the two optional notices above the card fields: a coloured banner with a message, and a
 * strip of card pictures. The form spreads settings into them that may be undefined, so each
 * decides for itself whether it has anything to show and otherwise draws nothing.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { ICardSettings } from '@/shared/payments/cards';

export function InfoBanner({ image, text, textColor, backgroundColor }: NonNullable<ICardSettings['infoBanner']>) {
  const styles = useThemedStyleSheet(generateStyles);
  // Without a text there is no banner, even if a picture or colours are set. The return stands
  // after the hook, since hooks must run in the same order on every render.
  if (!text) return null;
  return (
    <View style={[styles.banner, !!backgroundColor && { backgroundColor }]}>
      {!!image && <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />}
      <Typography variant="tag-regular" color={textColor} style={styles.text}>
        <RenderHtml>{text}</RenderHtml>
      </Typography>
    </View>
  );
}

/**
 * The title alone isn't enough: with no pictures the whole strip is left out. Each address serves
 * as the React key, so the list should hold no address twice.
 */
export function SupportedCards({ title, images = [] }: NonNullable<ICardSettings['supportedCard']>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  if (images.length === 0) return null;
  return (
    <View style={styles.strip}>
      {!!title && (
        <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
          {title}
        </Typography>
      )}
      {images.map((uri) => (
        <OptimizedImage key={uri} source={{ uri }} viewWidth="SMALL" resizeMode="contain" style={styles.brand} />
      ))}
    </View>
  );
}

/**
 * The banner's background is the fallback; a `backgroundColor` from the settings comes later in
 * the style array and wins.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.SUCCESS[100],
    },
    icon: { width: SIZE[3], height: SIZE[3] },
    text: { flex: 1 },
    strip: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZE[1] },
    brand: { width: SIZE[5], height: SIZE[3.5] },
  });
