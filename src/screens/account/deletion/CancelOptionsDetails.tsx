/*
 * Lists the reasons for leaving as radio buttons, with a text field for a reason in the customer's
 * own words. The choice isn't kept here: it goes to the actions of the deletion hook and comes
 * back as selectedCancelOptionValue. That value marks the row, opens the field and enables the
 * buttons, which lead to the step named in their link.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './deletion.styles';
import { type IChosenReason, isReasonGiven, OPTIONS, type Step } from './deletionFlow';
import { StepButtons } from './StepButtons';
import type { DeletionActions } from './useDeleteAccount';

interface ICancelOptionsDetailsProps {
  /**
   * The step's texts and the customer's choice arrive joined in one object. The choice comes from
   * the hook's state, not from the data of the step.
   */
  state: Step<'cancelOptionsDetails'> & { selectedCancelOptionValue: IChosenReason };
  actions: DeletionActions;
}

/** Why the customer leaves. */
export function CancelOptionsDetails({ state, actions }: ICancelOptionsDetailsProps) {
  // Rows are marked by comparing their value with the chosen one, and the value is the list key
  // too, so two reasons must not share a value. A chosen value of null marks no row.
  const { title, subTitle, reasons, placeholderText, cta, selectedCancelOptionValue: chosen } = state;
  // A tap on a row counts even while the keyboard is open, because of keyboardShouldPersistTaps;
  // by default the first tap would just close the keyboard.
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR } = useTheme().DLS;
  const report = useEffectEvent(actions.triggeredDeleteProfileReasonViewedAnalytics);
  // Tied to the mount. The effect event reads the latest action without being a dependency, so a
  // new actions object on a later render sends no second report.
  useEffect(() => report(), []);

  return (
    <View testID="cancelOptionsDetails" style={styles.step}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.texts}>
        <Typography role="heading" variant="heading-sm-bold">
          {title}
        </Typography>
        <Typography variant="body-base-regular" style={styles.secondary}>
          {subTitle}
        </Typography>
        <View role="radiogroup">
          {reasons.map(({ text, value }) => (
            <CustomPressable
              key={value}
              accessibilityRole="radio"
              aria-checked={value === chosen.value}
              style={styles.row}
              onPress={() => actions.setCancelOptionValue(value)}
            >
              <Typography variant="body-base-regular" style={styles.rowText}>
                {text}
              </Typography>
              <PlainRadioButton isChecked={value === chosen.value} />
            </CustomPressable>
          ))}
        </View>
      </ScrollView>
      {chosen.value === OPTIONS.OTHER && (
        <ThemedTextInput
          accessibilityLabel={placeholderText || 'Your reason'}
          placeholder={placeholderText}
          placeholderTextColor={COLOR.TEXT.DISABLED_TEXT}
          onChangeText={actions.setCancelOtherOptionValue}
        />
      )}
      <StepButtons
        cta={cta}
        disabled={!isReasonGiven(chosen)}
        onPress={({ link }) => actions.setCurrentStepHandler(link.actionData)}
      />
    </View>
  );
}
