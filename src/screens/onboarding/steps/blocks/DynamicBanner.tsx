/*
 * Shows one picture or one Lottie animation from a link, in a frame of full width and fixed
 * height. `activeType` picks the player, and any value other than `IMG`, `GIF` or `LOTTIE` leaves
 * the frame empty but still taking up its height.
 */
import { StyleSheet, View } from 'react-native';

import { address, filledText, flag, imageStyle, needed, orElse, record, viewStyle } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import { type StepProps, stepView } from '../step';
import { imageSettings } from './pictureSettings';

export const dynamicBanner = record({
  ...imageSettings.fields,
  activeType: needed(filledText),
  link: needed(address),
  loop: orElse(flag, false),
  config: record({ containerStyle: viewStyle, imageStyle, lottieStyle: viewStyle }),
});

export const DynamicBanner = stepView(dynamicBanner, DynamicBannerView);

function DynamicBannerView({ data }: StepProps<typeof dynamicBanner>) {
  // `style` is taken out so that it can be merged last over the banner's own picture styles. What
  // remains in `image` is spread after `viewWidth` and `resizeMode`, so a setting of the same name
  // there would win over them.
  const { activeType, link, loop, config, style, ...image } = data;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.frame, config?.containerStyle]}>
      {['IMG', 'GIF'].includes(activeType) && (
        <OptimizedImage
          source={{ uri: link }}
          viewWidth="HALF"
          resizeMode={config?.imageStyle?.resizeMode ?? 'contain'}
          {...image}
          style={[styles.picture, config?.imageStyle, style]}
        />
      )}
      {activeType === 'LOTTIE' && (
        <AnimationPlayer source={{ uri: link }} autoPlay loop={loop} style={[styles.picture, config?.lottieStyle]} />
      )}
    </View>
  );
}

/**
 * The content fills the frame, and `overflow` cuts off whatever a configured style makes larger.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    frame: { width: '100%', height: SIZE[28], overflow: 'hidden' },
    picture: { width: '100%', height: '100%', alignSelf: 'center' },
  });
