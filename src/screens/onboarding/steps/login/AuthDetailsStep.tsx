/*
 * Shows the form for a new customer's name and email and sends it for the sign-up. The fields come
 * from the current step's data or else from DETAILS_FORM, and react-hook-form holds their values.
 * The button and the last field's keyboard key both go through handleSubmit to submit, which trims
 * the values and makes the call. The answer reaches follow, which moves the store to another step
 * or shows the message here.
 */
import { omit } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { Keyboard, type TextInputInstance } from 'react-native';

import { toast } from '@/core/toast';
import { TextInputBox } from '@/shared/onboarding/TextInputBox';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { DETAILS_FORM } from './authForms';
import { type INextStep, useAuthSendDetailsForSignUp } from './authRequests';
import { AuthStepPage } from './AuthStepPage';
import type { IFormField } from './shape';
import { useAuthStore, useAuthStoreCurrentStepsData } from './useAuthStore';

type Values = Record<string, string>;

/** True, or what is wrong with the text as it would be sent. */
function check(text: string, { required, pattern }: NonNullable<IFormField['rules']> = {}): true | string {
  // Empty text is judged by required alone, so an optional field left blank passes without meeting
  // its pattern.
  if (!text) return required ?? true;
  return !pattern || pattern.value.test(text) || pattern.message;
}

/** Asks somebody new who they are. */
export function AuthDetailsStep() {
  const store = useAuthStore();
  const { phoneNumber } = store;
  const { currentStepData, source } = useAuthStoreCurrentStepsData();
  const { isLoading, call } = useAuthSendDetailsForSignUp();
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  const fields = currentStepData?.fields ?? DETAILS_FORM;
  // The store's values come last and win over a field's own defaultValue, which brings back what
  // was typed when the customer returns to this step. Mode 'onChange' keeps isValid current for
  // the button.
  const { control, handleSubmit, setError, formState } = useForm<Values>({
    mode: 'onChange',
    defaultValues: {
      ...Object.fromEntries(fields.map(({ name, props }) => [name, props?.defaultValue ?? ''])),
      firstName: store.firstName,
      lastName: store.lastName,
      email: store.email,
    },
  });

  useEffect(() => analytics.trigger(EVENT_MAP.APP_DETAILS_SEEN, { source, phoneNumber }), [source, phoneNumber]);

  function follow({ action, message, a, p }: INextStep): void {
    store.setEncryptionData({ a, p });
    // Action 'DETAILS' keeps the customer on this step. The message goes to the email field, or
    // into a toast when the form has no such field to show it.
    if (action !== 'DETAILS') {
      toast('success', message);
      store.setCurrentStep(action);
    } else if (fields.some(({ name }) => name === 'email')) setError('email', { message });
    else toast('warning', message);
  }

  function submit({ firstName = '', lastName = '', email = '' }: Values): void {
    const details = { firstName: firstName.trim(), lastName: lastName.trim(), email: email.trim() };
    const event = { Source: source, phoneNumber, ...details };
    function prepare(): void {
      Keyboard.dismiss();
      store.setDetailsData(details);
      analytics.trigger(EVENT_MAP.APP_DETAILS_NEXT, event);
    }
    call(
      { phoneNumber, ...details },
      {
        onSend: prepare,
        onAnswer: follow,
        onFailure: ({ ofBackEnd: message }) => analytics.trigger(EVENT_MAP.APP_DETAILS_ERROR, { ...event, message }),
      },
    );
  }

  // The keyboard's key is not held back by the button's disabled state, but handleSubmit validates
  // first and calls submit only when the rules pass.
  const submitForm = () => void handleSubmit(submit)();
  return (
    <AuthStepPage
      button={{ testID: 'user Detail Submit', disabled: !formState.isValid, isLoading, onPress: submitForm }}
    >
      {fields.map(({ name, placeholder = '', rules, props = {} }, place) => {
        // With three fields, places 0 and 1 focus the next input and place 2 submits. The
        // submitBehavior "submit" keeps an input from blurring, so the keyboard stays up in
        // between.
        const isLast = place === fields.length - 1;
        return (
          <Controller
            key={name}
            control={control}
            name={name}
            rules={{ validate: (value) => check(value.trim(), rules) }}
            render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
              <TextInputBox
                {...omit(props, ['defaultValue'])}
                ref={(handle) => void (inputs.current[place] = handle)}
                value={value}
                placeholder={placeholder}
                caption={props.accessibilityLabel}
                errorMessage={error?.message}
                autoCapitalize={name === 'email' ? 'none' : 'words'}
                returnKeyType={isLast ? 'done' : 'next'}
                submitBehavior="submit"
                onChangeText={onChange}
                onBlur={onBlur}
                onSubmitEditing={() => (isLast ? submitForm() : inputs.current[place + 1]?.focus())}
              />
            )}
          />
        );
      })}
    </AuthStepPage>
  );
}
