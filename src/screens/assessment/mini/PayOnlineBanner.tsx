/*
 * Draws one banner of the pay-online slider: an image or animation, a message with an optional
 * second line, and an optional underlined call to action. The handlers for a press come along in
 * the banner's data, and the look of the texts comes from the config.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';
import type { IFormBanner } from '@/stores/form-questions';

/**
 * Adds the handlers to the banner's own data. Each is optional, and a banner without any can't be
 * pressed.
 */
export interface IBannerItem extends IFormBanner {
  /** Counts from 1. */
  setBannerActiveIndex?: (place: number) => void;
  onToggle?: () => void;
  /**
   * Gets the whole item back, handlers included.
   */
  onBannerClick?: (banner: IBannerItem) => void;
}

/**
 * The text styles are laid over the banner's own, and without a variant the message uses
 * "tag-regular".
 */
export interface IBannerConfig {
  variant?: string;
  textStyle?: StyleProp<TextStyle>;
  subTextStyle?: StyleProp<TextStyle>;
  ctaStyle?: StyleProp<TextStyle>;
}

interface IPayOnlineBannerProps {
  data: IBannerItem;
  /**
   * Counts from 0, unlike the place that is handed to setBannerActiveIndex.
   */
  index: number;
  /**
   * Limits the message only; the second line is cut after one line.
   */
  numberOfLines: number;
  config: IBannerConfig;
}

export function PayOnlineBanner({ data, index, numberOfLines, config }: IPayOnlineBannerProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { image, text, htmlText, subText, cta, showCta, setBannerActiveIndex, onToggle, onBannerClick } = data;
  // One handler of the three is enough to make the row a button.
  const isButton = !!(setBannerActiveIndex ?? onToggle ?? onBannerClick);

  function press() {
    // The first banner has index 0 and reports place 1. The active place is set before the other
    // two handlers run.
    setBannerActiveIndex?.(index + 1);
    onToggle?.();
    onBannerClick?.(data);
  }

  // Without a handler the row gets no onPress and keeps full opacity, so it doesn't react to a
  // touch. An image address with ".json" anywhere in it is played as a looping animation; any
  // other, or none, goes to the image component. The call to action needs both showCta and a text.
  return (
    <CustomPressable activeOpacity={isButton ? 0.7 : 1} style={styles.row} onPress={isButton ? press : undefined}>
      {image?.includes('.json') ? (
        <AnimationPlayer source={{ uri: image }} autoPlay loop style={styles.icon} />
      ) : (
        <OptimizedImage
          testID="payOnlineSliderImage"
          source={{ uri: image }}
          viewWidth="SMALL"
          resizeMode="contain"
          style={styles.icon}
        />
      )}
      <View style={styles.texts}>
        <Typography
          testID="payOnlineSliderMessage"
          variant={config.variant ?? 'tag-regular'}
          numberOfLines={numberOfLines}
          style={config.textStyle}
        >
          {htmlText ? <RenderHtml>{htmlText}</RenderHtml> : text}
        </Typography>
        {!!subText && (
          <Typography testID="payOnlineSliderMessage" variant="x-small" numberOfLines={1} style={config.subTextStyle}>
            {subText}
          </Typography>
        )}
      </View>
      {showCta && !!cta && (
        <Typography testID="payOnlineSliderMessage" variant="x-small" style={[styles.cta, config.ctaStyle]}>
          {cta}
        </Typography>
      )}
    </CustomPressable>
  );
}

/**
 * The texts take the room between the icon and the call to action, which pushes the latter to the
 * end of the row.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], padding: SIZE[1.5] },
    icon: { width: SIZE[3], height: SIZE[3] },
    texts: { flex: 1 },
    cta: { textDecorationLine: 'underline' },
  });
