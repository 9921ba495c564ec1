import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import { type StepProps, stepView } from '../../step';
import { stepper } from './shape';
import { StepperPage } from './StepperPage';
import { StepperProgressBar } from './StepperProgressBar';

/** A short questionnaire of several pages, inside one step of the flow. */
export const Stepper = stepView(stepper, StepperView);

function StepperView({
  data: { initialStep, stepsData, progressBarData },
  stepData,
  onComplete,
}: StepProps<typeof stepper>) {
  const styles = useThemedStyleSheet(generateStyles, stepData.enableSkip);
  // A page that isn't there would have no button to leave it by.
  const [currentStep, setCurrentStep] = useState(initialStep < stepsData.length ? initialStep : 0);
  const page = stepsData[currentStep];
  const goOn = () => (currentStep === stepsData.length - 1 ? onComplete?.() : setCurrentStep(currentStep + 1));
  return (
    <View style={styles.stepper}>
      <View style={styles.header}>
        <StepperProgressBar
          steps={progressBarData?.stepsConfiguration}
          currentStep={currentStep}
          labelProps={{ numberOfLines: 2, ellipsizeMode: 'tail' }}
          {...progressBarData?.config}
        />
      </View>
      {page && <StepperPage key={currentStep} page={page} hasSkip={stepData.enableSkip} onDone={goOn} />}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, hasSkip: boolean) =>
  StyleSheet.create({
    // Not `flex: 1`, which would leave it no height inside a composition.
    stepper: { flexGrow: 1, flexShrink: 1 },
    header: {
      zIndex: 1,
      minHeight: hasSkip ? SIZE[7.5] : 0,
      padding: SIZE[2],
      paddingBottom: SIZE[1.5],
      // The flow's "Skip" lies in that corner.
      paddingRight: hasSkip ? SIZE[9] : SIZE[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      boxShadow: `0 2px 6px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
  });
