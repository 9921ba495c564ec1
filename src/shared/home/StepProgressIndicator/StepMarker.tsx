import { View } from 'react-native';

import CheckBox from '@/lumo/src/components/base/CheckBox';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { textOf } from '@/lumo/src/utils/serverData';
import { AnimationPlayer } from '@/platform/animation';

import { generateMarkerStyles, type IStepColors } from './StepProgressIndicator.styles';
import type { IProgressStep } from './types';

interface IStepMarkerProps {
  step: IProgressStep;
  isLast: boolean;
  colors: IStepColors;
}

export function StepMarker(marker: IStepMarkerProps) {
  const styles = useThemedStyleSheet(generateMarkerStyles);
  return (
    <View style={styles.place}>
      <Mark {...marker} />
    </View>
  );
}

function Mark({ step, isLast, colors }: IStepMarkerProps) {
  const styles = useThemedStyleSheet(generateMarkerStyles);
  const { status = 'inactive', checkedIcon, lottieIcon } = step;
  switch (status) {
    case 'inactive':
    case 'active':
      return (
        <CheckBox
          state={{ isChecked: status === 'active' }}
          config={{
            outerSquareCheckedColor: colors.active,
            innerSquareCheckedColor: colors.active,
            outerSquareUncheckedColor: colors.inactive,
            outerSquareStyle: styles.round,
            innerSquareStyle: styles.round,
          }}
        />
      );
    case 'completed':
      return isLast && textOf(lottieIcon) ? (
        <AnimationPlayer source={{ uri: textOf(lottieIcon) }} autoPlay loop={false} style={styles.animation} />
      ) : (
        <OptimizedImage source={{ uri: checkedIcon }} viewWidth="FULL" resizeMode="contain" style={styles.icon} />
      );
    default:
      return null;
  }
}
