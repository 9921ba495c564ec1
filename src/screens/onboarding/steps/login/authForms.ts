/*
 * Defines the login's built-in form fields: names and email for the details, and the one-time
 * password. They have the type that `shape.ts` derives for fields in a step's data, so built-in
 * and received fields are interchangeable to whatever draws them.
 */
import { EMAIL_REGEX } from '@/lumo/src/utils/validation';

import type { IFormField } from './shape';

/** For a step that brings no `fields` of its own. */
export const DETAILS_FORM: readonly IFormField[] = [
  {
    name: 'firstName',
    placeholder: 'First Name',
    rules: { required: 'First name is mandatory' },
    props: { keyboardType: 'default', accessibilityLabel: 'First Name', testID: 'firstname', autoFocus: true },
  },
  {
    name: 'lastName',
    placeholder: 'Last Name',
    rules: { required: 'Last name is mandatory' },
    props: { keyboardType: 'default', accessibilityLabel: 'Last Name', testID: 'lastName' },
  },
  {
    name: 'email',
    placeholder: 'name@example.com',
    rules: {
      required: 'Email is needed',
      pattern: { value: EMAIL_REGEX, message: 'Please enter a valid email address' },
    },
    props: {
      keyboardType: 'email-address',
      accessibilityLabel: 'Email address',
      testID: 'email',
      autoComplete: 'email',
      inputMode: 'email',
    },
  },
];

/**
 * The two patterns do different work. `validRegex` takes zero to four digits, so "12" can stand
 * while it is being typed, whereas `rules.pattern` accepts exactly four. "12a" fits neither.
 */
export const OTP_FORM: IFormField = {
  name: 'otp',
  placeholder: 'OTP',
  rules: { required: 'OTP is needed', pattern: { value: /^(\d){4}$/, message: 'Please enter a valid OTP' } },
  validRegex: /^(\d){0,4}$/,
  props: {
    keyboardType: 'numeric',
    accessibilityLabel: 'OTP',
    testID: 'otp',
    textContentType: 'oneTimeCode',
    autoComplete: 'one-time-code',
    autoFocus: true,
  },
};
