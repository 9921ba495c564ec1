/*
 * Draws a tinted banner with an image beside a line of text, both supplied by the caller. The text
 * goes through `RenderHtml` whichever prop it came from, so markup in plain `text` is handled
 * there too.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ImageContainer } from '@/lumo/src/components/common/ImageContainer';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IOfferBannerProps {
  image?: string;
  text?: string;
  /** Holds over `text`. */
  htmlText?: string;
  /**
   * `container` and `text` come after the banner's own styles and so win over them. The whole
   * record also goes to `ImageContainer`.
   */
  config?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle>; image?: StyleProp<ImageStyle> };
}

/**
 * An empty `htmlText` counts as absent, so `text` shows instead.
 */
export function OfferBanner({ image, text, htmlText, config }: IOfferBannerProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View style={[styles.container, config?.container]}>
      <ImageContainer image={image} config={config} />
      <Typography variant="tag-bold" style={[styles.text, config?.text]}>
        <RenderHtml>{htmlText || text}</RenderHtml>
      </Typography>
    </View>
  );
}

const getStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      width: '100%',
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[100],
    },
    text: { flex: 1, color: COLOR.TEXT.BRAND_TEXT },
  });
