/*
 * Shows a bottom sheet with a form for name, email and question. The form library holds the values
 * and checks each field against its rules, and the submit button stays disabled until all of them
 * pass. A valid submit hands the values to the caller and clears the form; dismissing the sheet
 * closes it and clears the form too. Visibility belongs to the caller, so the sheet only asks to
 * be closed.
 */
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useOncePerOpening, useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import type { QuestionFormValues } from '@/stores/reviews';

import { FormField } from './FormField';
import { isAskerEmail } from './isAskerEmail';

export interface IAskAQuestionProps {
  dynamicState?: {
    isAskAQuestionModalVisible?: boolean;
    isSubmitting?: boolean;
    /** What the form begins with. */
    questionDraft?: QuestionFormValues;
  };
  actions?: { closeBottomSheet?: () => void; onSubmitQuestion?: (values: QuestionFormValues) => void };
}

/**
 * The first character must be an unaccented Latin letter, and the rest may be such letters or
 * spaces. "Ana Maria" passes; " Ana", "O'Neil" and "José" do not.
 */
const NAME_REGEX = /^[A-Za-z][A-Z a-z]*$/;

/**
 * The const assertion keeps the name as a literal type, which the form field needs to match it to
 * a key of the form values.
 */
const NAME_FIELD = { name: 'name', accepts: (text: string) => NAME_REGEX.test(text) } as const;
const EMAIL_FIELD = { name: 'email', accepts: isAskerEmail } as const;
const QUESTION_FIELD = { name: 'question' } as const;

/**
 * Serves as the starting values when there is no draft and as the state the form returns to after
 * a submit or dismissal.
 */
const EMPTY: QuestionFormValues = { name: '', email: '', question: '' };

/** An empty field only keeps the button disabled; a wrong one says so. */
const rulesOf = ({ accepts }: { accepts: (text: string) => boolean }, message = '') => ({
  required: true,
  // The form library takes true as a pass and a string as the error message. For the name "R2",
  // accepts gives false, so the message is returned and shown under the field.
  validate: (text: string) => accepts(text) || message,
});

/** The sheet in which a customer asks about a product. */
export function AskAQuestion({ dynamicState = {}, actions }: IAskAQuestionProps) {
  // A missing dynamicState gives a hidden sheet with an empty form that counts as not submitting.
  const { isAskAQuestionModalVisible: visible = false, isSubmitting, questionDraft = EMPTY } = dynamicState;
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  // Checking on every change keeps isValid current while the customer types, so the button is
  // enabled without leaving the last field. The default values are taken when the form is created;
  // a draft that arrives later does not refill the fields.
  const {
    control,
    handleSubmit,
    reset,
    formState: { isValid },
  } = useForm({ mode: 'onChange', reValidateMode: 'onBlur', defaultValues: questionDraft });

  // The form library calls this only once all rules pass. The values go out before the reset,
  // which also makes the empty values the form's new defaults.
  const submit = useOncePerOpening(visible, (values: QuestionFormValues) => {
    actions?.onSubmitQuestion?.(values);
    reset(EMPTY);
  });

  // Serves both the back button and a tap on the backdrop. Text typed so far is discarded.
  function dismiss(): void {
    actions?.closeBottomSheet?.();
    reset(EMPTY);
  }

  return (
    <BaseBottomSheet visible={visible} onBackButtonPress={dismiss} onBackdropPress={dismiss}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Typography accessibilityRole="header" testID="askAQuestion" variant="heading-md-bold">
          {texts.PRODUCT_ASK_TITLE}
        </Typography>
        <FormField
          state={{
            control,
            name: NAME_FIELD.name,
            label: texts.PRODUCT_ASK_NAME_LABEL,
            rules: rulesOf(NAME_FIELD, texts.PRODUCT_ASK_NAME_VALID),
          }}
          textFieldConfig={{ placeholder: texts.PRODUCT_ASK_NAME_PLACEHOLDER }}
        />
        <FormField
          state={{
            control,
            name: EMAIL_FIELD.name,
            label: texts.PRODUT_ASK_EMAIL_LABEL,
            rules: rulesOf(EMAIL_FIELD, texts.PRODUCT_ASK_EMAIL_VALID),
          }}
          textFieldConfig={{
            placeholder: texts.PRODUCT_ASK_EMAIL_PLACEHOLDER,
            keyboardType: 'email-address',
            autoCapitalize: 'none',
          }}
        />
        <FormField
          state={{
            control,
            name: QUESTION_FIELD.name,
            label: texts.PRODUCT_ASK_QUESTION_LABEL,
            rules: { required: true },
          }}
          textFieldConfig={{
            placeholder: texts.PRODUCT_ASK_QUESTION_PLACEHOLDER,
            multiline: true,
            numberOfLines: 8,
            style: styles.question,
          }}
        />
      </ScrollView>
      <CustomPressable
        testID="submitCta"
        disabled={!isValid || isSubmitting}
        style={styles.submit}
        onPress={() => void handleSubmit(submit)()}
      >
        <Typography variant="cta-label-lg" style={styles.submitLabel}>
          {texts.PRODUCT_ASK_SUBMIT_BUTTON_LABEL}
        </Typography>
      </CustomPressable>
    </BaseBottomSheet>
  );
}

AskAQuestion.context = ['isAskAQuestionModalVisible', 'isSubmitting'];
AskAQuestion.actions = ['closeBottomSheet', 'onSubmitQuestion'];

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    form: { gap: SIZE[1.5], padding: SIZE[2] },
    question: { height: SIZE[12.5], minHeight: SIZE[12.5] },
    submit: { alignItems: 'center', justifyContent: 'center', minHeight: SIZE[7], backgroundColor: COLOR.PRIMARY[500] },
    submitLabel: { color: COLOR.NEUTRALS.WHITE },
  });
