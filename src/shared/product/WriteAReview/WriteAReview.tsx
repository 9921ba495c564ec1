/*
 * Collects a rating and four texts in a bottom sheet and hands them to the owner as one review.
 * The texts live in a form that checks them by the rules listed in FIELDS, while the rating is
 * separate state set by the stars. The submit button stays disabled until the texts are valid; a
 * press then checks them again and joins them with the rating. The owner controls whether the
 * sheet is visible.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useOncePerOpening, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { ReviewFormValues } from '@/stores/reviews';

import * as FORM from './constants';
import { type IInputFieldProps, InputField, type ReviewTexts } from './InputField';
import { RatingsComponent } from './RatingsComponent';

export interface IWriteAReviewProps {
  visible?: boolean;
  /** Its owner closes the sheet on either. */
  actions?: { onSubmitReview?: (values: ReviewFormValues) => void; onCloseBS?: () => void };
}

/**
 * The fields appear in this order. `control` is left out because it exists only once the component
 * has made its form. Each `required` message is for an empty field, and a `pattern` message for
 * text that is there but doesn't fit.
 */
const FIELDS: readonly Omit<IInputFieldProps, 'control'>[] = [
  {
    name: FORM.NAME_KEY,
    label: FORM.NAME,
    placeHolder: FORM.ENTER_YOUR_NAME_PLACEHOLDER,
    rules: { required: FORM.NAME_ERROR_MESSAGE, pattern: { value: FORM.TEXT_PATTERN, message: FORM.ENTER_VALID_NAME } },
  },
  {
    name: FORM.EMAIL_KEY,
    label: FORM.EMAIL,
    placeHolder: FORM.EMAIL_PLACEHOLDER,
    keyboardType: 'email-address',
    rules: {
      required: FORM.EMAIL_ERROR_MESSAGE,
      pattern: { value: FORM.EMAIL_PATTERN, message: FORM.ENTER_VALID_EMAIL },
    },
  },
  {
    name: FORM.REVIEW_TITLE_KEY,
    label: FORM.TITLE_OF_REVIEW,
    placeHolder: FORM.REVIEW_TITLE_PLACEHOLDER,
    rules: { required: FORM.REVIEW_TITLE_ERROR_MESSAGE },
  },
  {
    name: FORM.YOUR_REVIEW_KEY,
    label: FORM.YOUR_REVIEW,
    placeHolder: FORM.YOUR_REVIEW_PLACEHOLDER,
    multiLine: true,
    rules: { required: FORM.YOUR_REVIEW_ERROR_MESSAGE },
  },
];

/**
 * The inputs are controlled, so each field needs a string from the start; an undefined value would
 * make its input uncontrolled at first.
 */
const EMPTY: ReviewTexts = { name: '', email: '', reviewTitle: '', reviewDescription: '' };

/** The sheet in which a customer rates a product. What they typed stays for as long as its owner does. */
export function WriteAReview({ visible = false, actions }: IWriteAReviewProps) {
  // Five stars are chosen beforehand, so a customer who doesn't touch them submits a 5. That is
  // also why the form's validity needs no rule for the rating.
  const [rating, setRating] = useState(5);
  // Checking on every change keeps `isValid`, and with it the button, in step with the typing.
  // `reValidateMode` takes over once a submit has been tried, and errors are then checked again
  // when a field is left.
  const {
    control,
    handleSubmit,
    formState: { isValid },
  } = useForm({ mode: 'onChange', reValidateMode: 'onBlur', defaultValues: EMPTY });
  const styles = useThemedStyleSheet(generateStyles);
  // Texts and rating come together here, with the rating of the latest render. The wrapper is
  // given `visible` so that it can tell one opening of the sheet from the next.
  const submit = useOncePerOpening(visible, (texts: ReviewTexts) => actions?.onSubmitReview?.({ ...texts, rating }));

  // Back button and backdrop go straight to the owner. "handled" lets a tap on a star or the
  // button count while the keyboard is up, where the default would spend the first tap on closing
  // it.
  return (
    <BaseBottomSheet visible={visible} onBackButtonPress={actions?.onCloseBS} onBackdropPress={actions?.onCloseBS}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Typography accessibilityRole="header" variant="heading-md-bold">
          {FORM.WRITE_A_REVIEW}
        </Typography>
        <Typography variant="body-base-bold">{FORM.RATE_THIS_PRODCT}</Typography>
        <RatingsComponent rating={rating} onRatingChange={setRating} />
        {FIELDS.map((field) => (
          <InputField key={field.name} control={control} {...field} />
        ))}
        <CustomPressable
          disabled={!isValid}
          style={[styles.submit, !isValid && styles.disabled]}
          onPress={() => void handleSubmit(submit)()}
        >
          <Typography variant="cta-label-lg" style={styles.submitLabel}>
            {FORM.SUBMIT_REVIEW}
          </Typography>
        </CustomPressable>
      </ScrollView>
    </BaseBottomSheet>
  );
}

/**
 * `disabled` holds nothing but a background. It comes after `submit` in the button's style list,
 * so its colour wins and the shape stays.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    form: { gap: SIZE[1.5], padding: SIZE[2] },
    submit: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      marginTop: SIZE[0.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    disabled: { backgroundColor: COLOR.PILLS.BACKGROUND_DISABLED },
    submitLabel: { color: COLOR.NEUTRALS.WHITE },
  });
