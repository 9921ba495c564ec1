/*
 * Draws a row of dots with optional labels, joined by a bar that fills as the steps advance.
 * `useStepperProgressBar` is given the sizes and the current step, receives the row's layout
 * through `handleLayout`, and returns the widths and the animated shift of the filled part. The
 * styles are built from those widths, so dots and bar stay in line. Each dot takes its icon and
 * label style from whether its step is done, current or still ahead.
 */
import { Animated, StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import type { IDotIcon, IProgressBarSettings } from './shape';
import { useStepperProgressBar } from './useStepperProgressBar';

export function StepperProgressBar({
  steps = [],
  currentStep = 0,
  animationDuration = 200,
  ...looks
}: IProgressBarSettings) {
  const { COLOR, SIZE } = useTheme().DLS;
  // Sizes the back end leaves out come from the theme. They go to both the hook and the styles,
  // which must work with the same numbers.
  const { stepDotDiameter = SIZE[3], labelContainerWidth = SIZE[5], barHeight = SIZE[1] } = looks;
  const { filledBarTranslationX, handleLayout, stepWidth, barWidth } = useStepperProgressBar({
    steps,
    currentStep,
    stepDotDiameter,
    labelContainerWidth,
    animationDuration,
  });
  const styles = useThemedStyleSheet(generateStyles, { stepDotDiameter, barHeight, stepWidth, barWidth });
  // Stands after the hooks, which have to run in the same order on every render, even when there
  // is nothing to draw.
  if (steps.length === 0) return null;

  const { activeStepLabelStyle = { color: COLOR.PRIMARY[500] } } = looks;
  const { completedStepLabelStyle = { color: COLOR.TEXT.PRIMARY_TEXT } } = looks;
  // With three steps and `currentStep` 1, the places 0, 1 and 2 give completed, active and
  // inactive. An inactive step has no style of its own, so its label keeps the disabled colour
  // from `styles.label` unless `labelStyle` or `labelProps` sets another.
  const stageOf = (place: number) => {
    if (place === currentStep) return ['activeIcon', activeStepLabelStyle] as const;
    return place < currentStep ? (['completedIcon', completedStepLabelStyle] as const) : (['inActiveIcon'] as const);
  };

  return (
    <View
      accessible
      role="progressbar"
      aria-label={`Step ${currentStep + 1} of ${steps.length}`}
      style={styles.row}
      onLayout={handleLayout}
    >
      <View style={[styles.track, looks.progressBarStyle]}>
        <Animated.View
          style={[styles.fill, looks.filledBarStyle, { transform: [{ translateX: filledBarTranslationX }] }]}
        />
      </View>
      {steps.map((entry, place) => {
        // `stageStyle` is applied after `looks.labelStyle`, so the stage's colour wins over the
        // general one. Only a style inside `labelProps` comes later still.
        const [icon, stageStyle] = stageOf(place);
        return (
          <View key={place} style={styles.entry}>
            <View style={[styles.dot, looks.dotBackgroundStyle]}>
              <DotIcon {...entry[icon]} />
            </View>
            {entry.label && (
              <View style={[{ width: labelContainerWidth }, looks.labelContainerStyle]}>
                <Typography
                  variant="x-small"
                  {...looks.labelProps}
                  style={[styles.label, looks.labelStyle, stageStyle, looks.labelProps?.style]}
                >
                  {entry.label}
                </Typography>
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `as const` keeps `'100%'` a literal type, which style types ask for where a plain string would
 * be refused.
 */
const WHOLE = { width: '100%', height: '100%' } as const;

/**
 * A picture wins if both kinds are given, and an entry without an icon for its stage leaves just
 * the dot's background. `autoPlay` and `loop` stand before the spread, so the settings may turn
 * them off.
 */
function DotIcon({ imageProps, lottieProps }: IDotIcon) {
  if (imageProps) {
    const { url, style, ...settings } = imageProps;
    return <OptimizedImage source={{ uri: url }} viewWidth="FULL" {...settings} style={[WHOLE, style]} />;
  }
  if (!lottieProps) return null;
  const { url, style, ...settings } = lottieProps;
  return <AnimationPlayer source={{ uri: url }} autoPlay loop {...settings} style={[WHOLE, style]} />;
}

type Sizes = Record<'stepDotDiameter' | 'barHeight' | 'stepWidth' | 'barWidth', number>;

/**
 * The track runs behind the dots, from the middle of the first entry, and is centred on their
 * height: a dot of 24 and a bar of 8 give a `top` of 8. The fill is as wide as the track and is
 * shifted sideways, and `overflow` hides the part outside.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { stepDotDiameter, barHeight, stepWidth, barWidth }: Sizes) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    track: {
      position: 'absolute',
      top: (stepDotDiameter - barHeight) / 2,
      left: stepWidth / 2,
      width: barWidth,
      height: barHeight,
      overflow: 'hidden',
      backgroundColor: COLOR.BACKGROUND[100],
    },
    fill: { ...WHOLE, backgroundColor: COLOR.PRIMARY[500] },
    entry: { width: stepWidth, alignItems: 'center', gap: SIZE[0.5] },
    dot: { width: stepDotDiameter, height: stepDotDiameter, borderRadius: stepDotDiameter / 2, overflow: 'hidden' },
    label: { textAlign: 'center', color: COLOR.TEXT.DISABLED_TEXT },
  });
