/*
 * Draws an optional title above a primary and a cancel button, as the back end describes them.
 * Either press goes through `press`, which waits for the button's actions and then calls
 * `onComplete`, unless that button's flag says to stay. `isBusy` is shared by both buttons and
 * lasts while the actions run. Styles from `config` are laid over the themed ones.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { filledText, flag, orElse, record, textStyle, viewStyle } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { type IStepAction, stepActions, type StepProps, stepView } from '../step';
import { useStepActions } from '../useStepActions';

/**
 * Both `nextStep…` flags fall back to true, so a button moves the flow on unless the back end
 * sends `false`. With `false` it only runs its actions, and the customer stays on this step.
 */
export const callToAction = record({
  title: filledText,
  config: record({
    textConfig: textStyle,
    textContainer: viewStyle,
    buttonConfig: viewStyle,
    buttonTextConfig: textStyle,
    buttonContainer: viewStyle,
  }),
  buttonCTA: record({
    primaryCtaText: filledText,
    primaryCtaActions: stepActions,
    nextStepPrimaryCtaAction: orElse(flag, true),
    cancelCtaText: filledText,
    cancelCtaActions: stepActions,
    nextStepCancelCtaAction: orElse(flag, true),
  }),
});

/** A title and up to two buttons, each of which runs its actions and then moves the flow on. */
export const CompleteCtaAction = stepView(callToAction, CompleteCtaActionView);

/**
 * A missing text leaves out its button, and a missing title leaves out the whole title frame,
 * margin included. `cta` and `config` may be absent too, hence the optional chaining.
 */
function CompleteCtaActionView({
  data: { title, config, buttonCTA: cta },
  onComplete,
}: StepProps<typeof callToAction>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const { runStepActions } = useStepActions();
  // Only the primary button shows it, as a spinner and `aria-busy`. Since the state is shared, the
  // spinner also appears there while the actions of the cancel button run.
  const [isBusy, setIsBusy] = useState(false);

  // The order matters: the actions are awaited first, so `onComplete` can't take the customer to
  // the next step while they are still running. For example, a press with `movesOn` false sets
  // busy, runs the actions, clears busy and ends there.
  async function press(actions: readonly IStepAction[], movesOn: boolean): Promise<void> {
    setIsBusy(true);
    await runStepActions(actions);
    setIsBusy(false);
    if (movesOn) onComplete?.();
  }

  return (
    <View>
      {title && (
        <View style={[styles.titleFrame, config?.textContainer]}>
          <Typography role="heading" variant="heading-sm-bold" style={[styles.title, config?.textConfig]}>
            {title}
          </Typography>
        </View>
      )}
      <View style={[styles.buttons, config?.buttonContainer]}>
        {cta?.primaryCtaText && (
          <Button
            testID="continueCta"
            aria-busy={isBusy}
            icon={isBusy && <ActivityIndicator color={NEUTRALS.WHITE} style={StyleSheet.absoluteFill} />}
            style={[styles.button, styles.primaryButton, config?.buttonConfig]}
            onPress={() => void press(cta.primaryCtaActions, cta.nextStepPrimaryCtaAction)}
          >
            <Typography
              variant="cta-label-lg"
              color={NEUTRALS.WHITE}
              style={[styles.label, config?.buttonTextConfig, isBusy && styles.unseen]}
            >
              {cta.primaryCtaText}
            </Typography>
          </Button>
        )}
        {cta?.cancelCtaText && (
          <Button
            testID="continueCta"
            variant="tertiary"
            style={[styles.button, config?.buttonConfig]}
            onPress={() => void press(cta.cancelCtaActions, cta.nextStepCancelCtaAction)}
          >
            <Typography variant="subheading-bold" color={PRIMARY[500]} style={[styles.label, config?.buttonTextConfig]}>
              {cta.cancelCtaText}
            </Typography>
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * In the label's style list `unseen` comes after `buttonTextConfig`, so a text colour from the
 * back end can't show through under the spinner.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    titleFrame: { alignItems: 'center' },
    title: { maxWidth: '88%', marginBottom: SIZE[3], textAlign: 'center', color: COLOR.PRIMARY[500] },
    buttons: { gap: SIZE[1] },
    button: { alignSelf: 'center' },
    primaryButton: { borderRadius: BORDER_RADIUS[3] },
    label: { textAlign: 'center' },
    // It stays under the spinner, so that the button keeps its size.
    unseen: { color: 'transparent' },
  });
