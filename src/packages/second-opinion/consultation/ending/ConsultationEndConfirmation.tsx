/*
 * Lets the patient confirm a withdrawal and then give a reason, both within one dialog.
 * `useConsultationEndConfirmation` holds the step, the input and the handlers, and the components
 * here draw them. The question shows while the step is 'modal', the feedback form in any other.
 */
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import type { Id } from '../../shell/data/consultation';
import { getConfig, useDynamicConfigStore } from '../../shell/stores/useDynamicConfigStore';
import { SO_STRINGS } from '../../shell/strings';
import { Dialog, EndQuestion } from './Dialog';
import { generateStyles } from './ending.styles';
import { useConsultationEndConfirmation } from './useConsultationEndConfirmation';

const TEXTS = SO_STRINGS.endConsultationModal;

/**
 * Takes the whole result of the hook as its props, so it keeps no state of its own.
 */
function ConsultationEndConfirmationFeedback(form: ReturnType<typeof useConsultationEndConfirmation>) {
  const styles = useThemedStyleSheet(generateStyles);
  // Either a suggestion or some text is enough to submit. The index is compared with null because
  // the first suggestion has index 0, which a plain truth test would take for no choice.
  const isEmpty = form.feedback === '' && form.selectedSuggestionIndex === null;
  return (
    <>
      <Typography role="heading" variant="heading-sm-bold" style={styles.title}>
        {TEXTS.feedback}
      </Typography>
      <View role="radiogroup" style={styles.chips}>
        {form.suggestions.map((suggestion, index) => {
          // One index holds the choice, so at most one chip is chosen. The text serves as key, so
          // suggestions have to differ.
          const isChosen = index === form.selectedSuggestionIndex;
          return (
            <CustomPressable
              key={suggestion}
              accessibilityRole="radio"
              aria-checked={isChosen}
              style={[styles.chip, isChosen && styles.chosenChip]}
              onPress={form.onSuggestionPress(index)}
            >
              <Typography variant="body-base-regular" style={isChosen ? styles.chosenChipText : styles.chipText}>
                {suggestion}
              </Typography>
            </CustomPressable>
          );
        })}
      </View>
      <ThemedTextInput
        multiline
        numberOfLines={3}
        maxLength={200}
        variant="body-base-regular"
        placeholder={SO_STRINGS.shareYourExperience}
        accessibilityLabel={SO_STRINGS.shareYourExperience}
        value={form.feedback}
        style={styles.textBox}
        onChangeText={form.onChangeFeedback}
      />
      <Button
        fullWidth
        label={TEXTS.submit}
        disabled={isEmpty}
        customStyle={isEmpty && styles.off}
        onPress={form.onSubmitFeedback}
      />
    </>
  );
}

interface IEndConfirmationProps {
  consultationId: Id;
  modalVisible: boolean;
  onClose: () => void;
}

/** The patient withdraws, and is then asked why. */
export function ConsultationEndConfirmation({ consultationId, modalVisible, onClose }: IEndConfirmationProps) {
  // Called outside the dialog's content, so the step and the input do not depend on whether the
  // dialog is visible.
  const form = useConsultationEndConfirmation(consultationId);
  // The later spread wins, key by key: a configured text replaces the built-in one, and without a
  // configuration the built-in ones remain. The merged texts go to the question; the form reads
  // `TEXTS`.
  const texts = { ...TEXTS, ...useDynamicConfigStore(getConfig)?.endConsultationModal };
  return (
    <Dialog visible={modalVisible} onClose={onClose}>
      {form.step === 'modal' ? (
        <EndQuestion texts={texts} isEnding={form.isEnding} onCancel={onClose} onConfirm={form.onEndConsultation} />
      ) : (
        <ConsultationEndConfirmationFeedback {...form} />
      )}
    </Dialog>
  );
}
