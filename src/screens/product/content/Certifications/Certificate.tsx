/*
 * Draws one certificate as a card of fixed width: a picture in a small box with a text below. The
 * colours can come with the certificate, and each one that doesn't is taken from the theme.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { certificate } from './shape';

export type ICertificate = Shaped<typeof certificate>;

export function Certificate({ image, text, color }: ICertificate) {
  // The colour goes in as a second argument because two of the styles depend on it; the text
  // colour is passed to Typography directly.
  const styles = useThemedStyleSheet(generateStyles, { color });
  const { TEXT } = useTheme().DLS.COLOR;
  return (
    <View style={styles.card}>
      <View style={styles.imageBox}>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      </View>
      <Typography variant="body-base-regular" color={color?.textColor ?? TEXT.SECONDARY_TEXT}>
        {text}
      </Typography>
    </View>
  );
}

/**
 * Each colour falls back by itself. With only backgroundColor given, the card takes it while the
 * picture's box keeps BACKGROUND[100] and the text SECONDARY_TEXT.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { color }: Pick<ICertificate, 'color'>) =>
  StyleSheet.create({
    card: {
      width: SIZE[18],
      gap: SIZE[1],
      padding: SIZE[1.5],
      borderWidth: SIZE[0.12],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: color?.backgroundColor ?? COLOR.BACKGROUND[200],
    },
    imageBox: {
      width: SIZE[5],
      height: SIZE[5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: color?.imageBackgroundColor ?? COLOR.BACKGROUND[100],
    },
    image: { width: '100%', height: '100%' },
  });
