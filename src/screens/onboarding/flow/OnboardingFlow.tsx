import { createElement, useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ClearOfKeyboard } from '@/lumo/src/components/common/ClearOfKeyboard';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { OnBoardingFlowId } from '@/stores/onboarding-flow';
import { WidgetErrorBoundary } from '@/widgets/runtime';

import { StepViewsContext, widgetsToDraw } from '../steps/blocks/Composition';
import { isDeadEnd } from '../steps/deadEnds';
import { type IStep, viewFor } from '../steps/step';
import { WayOn } from '../steps/WayOn';
import { ON_BOARDING_WIDGET_MAP } from '../steps/widgetMap';

interface IOnboardingFlowProps {
  flowId: OnBoardingFlowId;
  stepData: IStep;
  onMoveToNextStep: () => void;
  onSkip: () => void;
}

/** Stands in for a step that has nothing to show. */
export function PassOver({ onPass }: { onPass: () => void }) {
  const pass = useEffectEvent(onPass);
  useEffect(() => pass(), []);
  return null;
}

const isEmptyComposition = ({ type, data }: IStep) =>
  type === 'COMPOSITION_WIDGETS' && widgetsToDraw(data, ON_BOARDING_WIDGET_MAP).length === 0;

/** Made for compositions: as a whole step they bring neither margins nor scrolling. */
const BLOCKS = new Set(['BUTTON', 'CONTENT_CTA_ACTION', 'DYNAMIC_BANNER', 'OPTIONS_LIST', 'TEXT']);

/** Draws one step over the whole screen. */
export function OnboardingFlow({ flowId, stepData, onMoveToNextStep, onSkip }: IOnboardingFlowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const view = viewFor(stepData, ON_BOARDING_WIDGET_MAP);
  const passOver = <PassOver onPass={onMoveToNextStep} />;
  if (!view || isEmptyComposition(stepData)) return passOver;
  const drawn = createElement(view, { data: stepData.data, stepData, flowId, onComplete: onMoveToNextStep, onSkip });
  return (
    <SafeAreaView testID="onboarding" style={styles.layer}>
      <ClearOfKeyboard>
        <StepViewsContext value={ON_BOARDING_WIDGET_MAP}>
          <WidgetErrorBoundary widgetIdentifier={stepData.type} fallback={passOver}>
            <View style={styles.step}>
              {BLOCKS.has(stepData.type) ? (
                <ScrollView contentContainerStyle={styles.block}>{drawn}</ScrollView>
              ) : (
                drawn
              )}
            </View>
            {!stepData.enableSkip && isDeadEnd(stepData, ON_BOARDING_WIDGET_MAP) && (
              <WayOn onPress={onMoveToNextStep} />
            )}
          </WidgetErrorBoundary>
        </StepViewsContext>
        {stepData.enableSkip && (
          <CustomPressable testID="skip" hitSlop={16} style={styles.skip} onPress={onSkip}>
            <Typography variant="body-base-bold" style={styles.skipLabel}>
              Skip
            </Typography>
          </CustomPressable>
        )}
      </ClearOfKeyboard>
    </SafeAreaView>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    layer: { position: 'absolute', inset: 0, backgroundColor: COLOR.NEUTRALS.WHITE },
    // Whatever a step stacks stays under "Skip".
    step: { flex: 1, zIndex: 0 },
    block: { flexGrow: 1, justifyContent: 'center', padding: SIZE[2], paddingTop: SIZE[7] },
    skip: { position: 'absolute', top: SIZE[2.5], right: SIZE[2.5] },
    skipLabel: { color: COLOR.PRIMARY[500] },
  });
