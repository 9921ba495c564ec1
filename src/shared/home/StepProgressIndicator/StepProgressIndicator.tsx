/*
 * Draws two rows of equal cells, markers with their lines above and labels below, and a button
 * when the settings ask for one. Both rows run over the same filtered steps in the same order,
 * which keeps each label under its marker. The colours are worked out once and shared by lines,
 * markers and labels. No state is kept here: a press goes to the caller's actions.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useIsUnderWay } from '@/actions';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { StepMarker } from './StepMarker';
import { colorOfStep, generateStyles, stepColors } from './StepProgressIndicator.styles';
import type { IProgressConfig, IProgressCta, IProgressStep } from './types';

/**
 * Whatever the server sends may be null or missing, and the list may hold null entries. Without
 * `actions` a press does nothing.
 */
interface IStepProgressIndicatorProps {
  config?: IProgressConfig | null;
  steps?: readonly (IProgressStep | null)[] | null;
  cta?: IProgressCta | null;
  actions?: { handleCTAClicked?: () => void };
}

/** A band with a marker and a label for each step, in the colour of how far it is. */
export const StepProgressIndicator = memo(function StepProgressIndicator({
  config,
  steps: given,
  cta,
  actions,
}: IStepProgressIndicatorProps) {
  const theme = useTheme();
  // Filtered before anything is counted, so that the line width and the two ends fit what is
  // drawn: [a, null, b] gives a count of 2 and a last position of 1.
  const steps = recordsOf(given);
  const colors = stepColors(theme, config);
  // The lines have the inactive colour however far the journey is. An empty background colour
  // makes the styles use the theme's.
  const styles = useThemedStyleSheet(generateStyles, {
    backgroundColor: textOf(config?.backgroundColor),
    lineColor: colors.inactive,
    count: steps.length,
  });
  // Without steps this is -1, which no position equals.
  const last = steps.length - 1;
  const isBusy = useIsUnderWay(cta);
  return (
    <View style={styles.band}>
      <View style={styles.row}>
        {steps.map((step, position) => (
          <View key={position} style={styles.markerCell}>
            <View style={[styles.line, position === 0 && styles.unseen]} />
            <StepMarker step={step} isLast={position === last} colors={colors} />
            <View style={[styles.line, position === last && styles.unseen]} />
          </View>
        ))}
      </View>
      <View style={styles.row}>
        {steps.map((step, position) => (
          <Typography
            key={position}
            variant="tag-regular"
            color={colorOfStep(colors, step)}
            style={styles.label}
            testID="stepProgressStepsText"
          >
            {textOf(step.label)}
          </Typography>
        ))}
      </View>
      {config?.showCta === true && (
        <CustomPressable
          testID="stepProgressCta"
          aria-busy={isBusy}
          style={styles.cta}
          onPress={() => actions?.handleCTAClicked?.()}
        >
          <Typography variant="cta-label-sm" color={theme.DLS.COLOR.NEUTRALS.WHITE} testID="ctaButton">
            {textOf(cta?.label)}
          </Typography>
        </CustomPressable>
      )}
    </View>
  );
});
