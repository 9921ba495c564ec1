import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { sizeStep, useTheme } from '../../../theme';
import { generateStyles } from './CarouselBullets.styles';

/** A step of the theme's sizes. */
type Step = number | string;

export interface ICarouselBulletsProps {
  /** Index of the slide in view. */
  activeSlide?: number;
  length: number;
  config?: {
    activeColor?: string;
    inactiveColor?: string;
    inActiveWidth?: Step;
    /** Without it the active bullet is as wide as the others. */
    activeWidth?: Step;
    height?: Step;
  };
}

/** Tells under a carousel how many slides it has and which one is in view. */
export function CarouselBullets({ activeSlide, length, config = {} }: ICarouselBulletsProps) {
  const theme = useTheme();
  const styles = useThemedStyleSheet(generateStyles);
  const { activeColor = 'rgba(74, 144, 218, 1)', inactiveColor = 'rgba(74, 144, 218, 0.1)' } = config;
  const shape = { height: sizeStep(theme, config.height, 0.75), borderRadius: theme.DLS.BORDER_RADIUS[0.5] };
  const inactive = { width: sizeStep(theme, config.inActiveWidth, 0.75), backgroundColor: inactiveColor };
  const active = {
    width: sizeStep(theme, config.activeWidth ?? config.inActiveWidth, 0.75),
    backgroundColor: activeColor,
  };
  return (
    <View style={styles.bulletContainer}>
      {Array.from({ length }, (_, index) => (
        <View key={index} style={[styles.bullet, shape, index === activeSlide ? active : inactive]} />
      ))}
    </View>
  );
}
