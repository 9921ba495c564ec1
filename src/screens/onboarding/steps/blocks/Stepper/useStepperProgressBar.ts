/*
 * Turns the current step into the movement of a progress bar's fill. The measured width of the row
 * gives the track's length, and an animated value between 0 and 1 is mapped to a shift of the
 * fill, from fully hidden at -barWidth to fully shown at 0.
 */
import { useEffect, useState } from 'react';
import { Animated, type LayoutChangeEvent, Platform } from 'react-native';

interface IProgress {
  steps: readonly unknown[];
  currentStep: number;
  stepDotDiameter: number;
  labelContainerWidth: number;
  animationDuration: number;
}

/** The track runs from the middle of the first dot to that of the last; the fill slides in from its left end. */
export function useStepperProgressBar({ steps, currentStep, animationDuration: duration, ...sizes }: IProgress) {
  const [rowWidth, setRowWidth] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  const stepWidth = Math.max(sizes.labelContainerWidth, sizes.stepDotDiameter);
  // A row of 320 with labels of 80 gives a track of 240; before the first layout the width is 0,
  // not negative.
  const barWidth = Math.max(rowWidth - stepWidth, 0);
  // Step 2 of 5 steps gives 2 / 4 = 0.5, so a track of 240 is shifted by -120. Fewer than two
  // steps would divide by zero or less, and a step past the last stays at 1.
  const toValue = steps.length < 2 ? 0 : Math.min(currentStep / (steps.length - 1), 1);

  useEffect(() => {
    const movement = Animated.timing(progress, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    movement.start();
    return () => movement.stop();
  }, [progress, toValue, duration]);

  return {
    filledBarTranslationX: progress.interpolate({ inputRange: [0, 1], outputRange: [-barWidth, 0] }),
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => setRowWidth(nativeEvent.layout.width),
    stepWidth,
    barWidth,
  };
}
