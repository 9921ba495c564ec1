import { clamp } from 'es-toolkit';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { sizeStep, useTheme } from '../../../theme';
import { numberOf, textOf } from '../../../utils/serverData';
import OptimizedImage from '../OptimizedImage';
import RenderHtml from '../RenderHtml';
import Typography from '../Typography';
import { generateStyles } from './ProgressAnimation.styles';

export interface IProgressAnimationProps {
  /** "static" fills the bar up to the value, "gradient" and "gif" uncover a picture. Any other bar is full. */
  type?: string;
  /** In percent. */
  value?: number;
  /** What it tells of, for screen readers. */
  measures?: string;
  /** Keeps the marker clear of the milestones at both ends. */
  isForTreatmentMilestones?: boolean;
  backGroundColor?: string;
  barColor?: string;
  image?: string;
  /** Text with simple markup in the marker, which rides above the bar at the value. */
  textOnIcon?: string;
  icon?: string;
  /** How far the marker stands back from the value, in percent; also the icon's size as a step of the theme. */
  iconPositionOffset?: number;
  /** Laid over the bar's own styles. */
  config?: {
    progressBarContainer?: StyleProp<ViewStyle>;
    backOfBar?: StyleProp<ViewStyle>;
    frontOfBar?: StyleProp<ViewStyle>;
    ImageOfBar?: StyleProp<ViewStyle>;
    barImageStyles?: StyleProp<ImageStyle>;
    iconStyles?: StyleProp<ImageStyle>;
  } | null;
}

function shownPercent(value: unknown, isForTreatmentMilestones: boolean): number {
  const percent = clamp(numberOf(value) ?? 0, 0, 100);
  if (!isForTreatmentMilestones) return percent;
  return percent < 10 ? 4 : Math.min(percent, 90);
}

/** A thin bar that tells how far something has come. */
export function ProgressAnimation({
  type,
  value,
  measures,
  isForTreatmentMilestones = false,
  backGroundColor,
  barColor,
  image,
  textOnIcon,
  icon,
  iconPositionOffset = 3,
  config,
}: IProgressAnimationProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const theme = useTheme();
  const { DIVIDERS, NEUTRALS } = theme.DLS.COLOR;
  const trackColor = textOf(backGroundColor) || DIVIDERS.LIGHT;
  const percent = shownPercent(value, isForTreatmentMilestones);
  const iconSize = sizeStep(theme, iconPositionOffset, 3);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={textOf(measures) || 'Progress'}
      accessibilityValue={{ min: 0, max: 100, now: Math.round(percent) }}
      style={[styles.container, config?.progressBarContainer]}
    >
      <View style={[styles.layer, { backgroundColor: trackColor }, config?.backOfBar]} />
      <View
        style={[
          styles.layer,
          { width: type === 'static' ? `${percent}%` : '100%', backgroundColor: textOf(barColor) || DIVIDERS.LIGHT },
          config?.frontOfBar,
        ]}
      />
      {(type === 'gradient' || type === 'gif') && (
        <View style={[styles.pictureLayer, { width: `${percent}%`, backgroundColor: trackColor }, config?.ImageOfBar]}>
          <OptimizedImage
            source={{ uri: image }}
            viewWidth="FULL"
            // The shorter the layer, the more of the picture it hides.
            style={[styles.picture, { width: `${200 - percent}%` }, config?.barImageStyles]}
          />
        </View>
      )}
      <View style={[styles.marker, { left: `${percent - (numberOf(iconPositionOffset) ?? 0)}%` }]}>
        {!!textOnIcon && (
          <Typography variant="tag-regular" color={NEUTRALS.BLACK} numberOfLines={1}>
            <RenderHtml>{textOnIcon}</RenderHtml>
          </Typography>
        )}
        <OptimizedImage
          source={{ uri: icon }}
          viewWidth="SMALL"
          style={[{ width: iconSize, height: iconSize }, config?.iconStyles]}
        />
      </View>
    </View>
  );
}
