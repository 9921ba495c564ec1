/*
 * Draws a bordered banner with an image beside one or two lines of text. The component separates
 * the content from the look and passes the look to `generateStyles`, which fills gaps from the
 * theme. A caller that gives content alone gets the success colours.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme, SizeStep } from '@/lumo/src/theme';

/**
 * `imageSize` is a step on the theme's size scale, not a number of pixels.
 */
interface ILook {
  imageSize?: SizeStep;
  primaryCalloutColor?: string;
  secondaryCalloutColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  borderType?: ViewStyle['borderStyle'];
}

interface ICalloutBannerProps extends ILook {
  image?: string;
  primaryCallout?: string;
  secondaryCallout?: string;
}

/**
 * Only the second line is left out when empty. The image box keeps its size without an `image`, so
 * the texts stay where they are.
 */
export function CalloutBanner({ image, primaryCallout, secondaryCallout, ...look }: ICalloutBannerProps) {
  const styles = useThemedStyleSheet(generateStyles, look);
  return (
    <View style={styles.banner}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.image} />
      <View style={styles.texts}>
        <Typography variant="body-base-regular" style={styles.primary}>
          {primaryCallout}
        </Typography>
        {!!secondaryCallout && (
          <Typography variant="tag-regular" style={styles.secondary}>
            {secondaryCallout}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * Each setting falls back by itself: a look with only `borderColor` changes the border and keeps
 * the themed background and text colours. `??` replaces null and undefined but not '', which
 * counts as a given value.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, { imageSize = 3, ...look }: ILook) =>
  StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderStyle: look.borderType ?? 'solid',
      borderColor: look.borderColor ?? COLOR.SUCCESS[100],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: look.backgroundColor ?? COLOR.BACKGROUND[200],
    },
    image: { width: SIZE[imageSize], height: SIZE[imageSize] },
    texts: { flex: 1 },
    primary: { color: look.primaryCalloutColor ?? COLOR.SUCCESS[500] },
    secondary: { color: look.secondaryCalloutColor ?? COLOR.TEXT.SECONDARY_TEXT },
  });
