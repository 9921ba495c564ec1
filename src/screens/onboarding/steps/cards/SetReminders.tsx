/*
 * Lets the user tick preset reminders and type one, sends them, and shows a short confirmation
 * before the flow moves on. The form keeps the ticks and the typed text and joins them when its
 * button is pressed. The container runs the step's actions with the result: success swaps the form
 * for the confirmation and starts a timer, and failure moves on at once. Both ways end in moveOn,
 * which completes the step unless the data tells it to stay.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { iconUrl } from '@/config/origins';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Button from '@/lumo/src/components/core/Button';
import CheckBoxIcon from '@/lumo/src/components/core/CheckBoxIcon';
import CustomTextInput from '@/lumo/src/components/core/CustomTextInput';
import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { type StepProps, stepView } from '../step';
import { useStepActions } from '../useStepActions';
import { CardStage } from './CardStage';
import { type ChosenPresets, isChosen, type Reminder, reminderList, toggled } from './reminderList';
import { ScalableCard } from './ScalableCard';
import { type ISetReminders, setReminders } from './shapes';

/**
 * Counted from the moment the confirmation appears, not from the press, so a slow request does not
 * shorten it.
 */
const CONFIRMATION_MS = 2000;

function Container({ data, onComplete }: StepProps<typeof setReminders>) {
  const { runStepActions } = useStepActions();
  const { attempt } = useOneAtATime();
  const [submitted, setSubmitted] = useState(false);

  function moveOn() {
    if (data.nextStep) onComplete?.();
  }

  // The request gets the reminders as a list, the event as one text with their number: 'night' and
  // 'After the gym' give 'night,After the gym' and 2. An empty list is sent as well, with a count
  // of 0.
  async function submit(reminders: readonly Reminder[]) {
    const eventData = { reminders: reminders.join(','), reminderCount: reminders.length };
    // The confirmation is a promise that the reminders were saved, so it appears only when the
    // actions report success. After a failure the user is not held on this step.
    if (await runStepActions(data.actions, { endpointBody: { reminders }, eventData })) setSubmitted(true);
    else moveOn();
  }

  // Lets the timer call moveOn with the data and callback of the latest render, while the effect
  // depends on submitted alone and is not restarted by other renders.
  const endConfirmation = useEffectEvent(moveOn);
  useEffect(() => {
    if (!submitted) return undefined;
    const timer = setTimeout(() => endConfirmation(), CONFIRMATION_MS);
    // Closing the step during the confirmation clears the timer, so it cannot complete a step that
    // is no longer shown.
    return () => clearTimeout(timer);
  }, [submitted]);

  return (
    <CardStage>
      {submitted ? (
        <SetRemindersSuccess />
      ) : (
        <SetReminders data={data} onSubmitReminders={(list) => attempt(() => submit(list))} />
      )}
    </CardStage>
  );
}

/**
 * Once submitted is set, the form is gone for good, and with it the button that could send the
 * reminders again.
 */
export const SetRemindersContainer = stepView(setReminders, Container);

interface ISetRemindersProps {
  data: ISetReminders;
  onSubmitReminders: (reminders: readonly Reminder[]) => void;
}

function SetReminders({ data, onSubmitReminders }: ISetRemindersProps) {
  const styles = useThemedStyleSheet(getStyles);
  // Holds the ticked presets and is changed through an updater, so two taps before a render build
  // on each other instead of the second undoing the first.
  const [chosen, setChosen] = useState<ChosenPresets>({});
  // The text as typed. It is left untouched here, and blank text is dropped when reminderList
  // joins it to the ticks.
  const [custom, setCustom] = useState('');
  return (
    <ScalableCard>
      <View style={styles.titles}>
        {!!data.title && (
          <Typography role="heading" variant={TypographyVariants.HEADING_SMALL_BOLD}>
            {data.title}
          </Typography>
        )}
        {!!data.subtitle && (
          <Typography variant={TypographyVariants.SUBHEADING_REGULAR} customStyle={styles.subtitle}>
            {data.subtitle}
          </Typography>
        )}
      </View>
      <View>
        {data.presetOptions.map((preset) => (
          <CustomPressable
            key={preset.value}
            accessibilityRole="checkbox"
            aria-checked={isChosen(chosen, preset)}
            style={styles.preset}
            onPress={() => setChosen((before) => toggled(before, preset))}
          >
            <CheckBoxIcon isChecked={isChosen(chosen, preset)} />
            <Typography variant={TypographyVariants.BODY_BASE_REGULAR} customStyle={styles.label}>
              {preset.label}
            </Typography>
          </CustomPressable>
        ))}
      </View>
      {data.allowCustomInput && (
        <CustomTextInput keyboardType="default" placeholder="Set a Custom Reminder" onChangeText={setCustom} />
      )}
      <Button
        label={data.getStartedCtaLabel}
        size="medium"
        fullWidth
        customStyle={styles.button}
        onPress={() => onSubmitReminders(reminderList(chosen, custom))}
      />
    </ScalableCard>
  );
}

/**
 * Takes no data: its words and picture are the same for every set of reminders. The alert role and
 * the live region let a screen reader announce the change from form to confirmation.
 */
function SetRemindersSuccess() {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <ScalableCard>
      <View role="alert" aria-live="polite" style={styles.confirmation}>
        <OptimizedImage
          source={{ uri: iconUrl('arrived'), width: 128, height: 128 }}
          viewWidth="HALF"
          style={styles.picture}
        />
        <Typography variant={TypographyVariants.HEADING_SMALL_BOLD} customStyle={styles.centred}>
          See! its just that simple!
        </Typography>
        <Typography variant={TypographyVariants.SUBHEADING_REGULAR} customStyle={[styles.centred, styles.subtitle]}>
          Whats more? you will get a reward for all the tasks you do
        </Typography>
      </View>
    </ScalableCard>
  );
}

/**
 * One sheet serves both the form and the confirmation, so a change to subtitle shows in both.
 */
const getStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    titles: { gap: SIZE[0.5] },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    preset: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], minHeight: SIZE[5.5] },
    label: { flex: 1 },
    button: { minHeight: SIZE[5.5] },
    confirmation: { alignItems: 'center', gap: SIZE[1], paddingVertical: SIZE[2] },
    picture: { width: SIZE[16], height: SIZE[16], marginBottom: SIZE[1] },
    centred: { textAlign: 'center' },
  });
