/*
 * Describes the data that configures the login steps and derives the TypeScript types from the
 * same shapes, so check and type can't drift apart. `authSteps` reads each step with `stepTexts`,
 * which in turn reads its form fields with `formField`.
 */
import {
  address,
  amount,
  converted,
  filledList,
  filledText,
  flag,
  needed,
  oneOf,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

/** A text that is no regular expression is a misfit. */
const expression = converted(filledText, (source) => new RegExp(source));

/**
 * A pattern arrives as text and leaves as a `RegExp`; one without a message gets ''. The `oneOf`
 * lists limit which values can reach the text input's props.
 */
const formField = record({
  name: needed(filledText),
  placeholder: text,
  rules: record({ required: filledText, pattern: record({ value: needed(expression), message: orElse(text, '') }) }),
  /** A change that doesn't match it isn't taken. */
  validRegex: expression,
  props: record({
    keyboardType: oneOf(['default', 'email-address', 'numeric', 'number-pad', 'decimal-pad', 'phone-pad', 'url']),
    inputMode: oneOf(['text', 'email', 'numeric', 'decimal', 'tel', 'url']),
    autoComplete: oneOf(['off', 'email', 'name', 'given-name', 'family-name', 'tel', 'one-time-code', 'sms-otp']),
    textContentType: oneOf(['none', 'emailAddress', 'name', 'givenName', 'familyName', 'oneTimeCode']),
    testID: filledText,
    accessibilityLabel: filledText,
    autoFocus: flag,
    defaultValue: text,
  }),
});
export type IFormField = Shaped<typeof formField>;

/**
 * One shape serves all three steps, so a text is accepted even under a step that has no use for
 * it; `autoSubmitPhoneNumberEnabled`, for one, is read by the phone step.
 */
const stepTexts = record({
  title: text,
  subtitle: text,
  bannerImage: address,
  bannerText: text,
  proceedButtonLabel: text,
  fields: filledList(formField),
  autoSubmitPhoneNumberEnabled: flag,
  editButtonLabel: text,
  resendOTPLabel: text,
  resendOTPButtonLabel: text,
  /** In seconds. */
  resendTimerValue: amount,
});

/**
 * `useAuthStoreCurrentStepsData` looks texts up by step name, so these keys must match the steps
 * in the store.
 */
export const authSteps = record({
  PHONE: stepTexts,
  DETAILS: stepTexts,
  OTP: stepTexts,
  termsAndPrivacyPolicyText: text,
  source: filledText,
});
export type IAuthStepsData = Shaped<typeof authSteps>;
