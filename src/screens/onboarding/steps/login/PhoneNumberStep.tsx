/*
 * Collects the phone number and asks the server which login step follows. Typed text and the
 * device's number hint both go through `enter`, which keeps partial input in local state and puts
 * only a complete number in the auth store. Submitting uses the complete number, and the answer
 * writes the encryption data and the next step back to the store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { toast } from '@/core/toast';
import { requestPhoneNumberHint } from '@/platform/sms-retriever';
import { PhoneNumberInput } from '@/shared/onboarding/PhoneNumberInput';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type INextStep, useAuthCheckPhoneNumber } from './authRequests';
import { AuthStepPage } from './AuthStepPage';
import { NUMBER_LENGTH, typedNumber } from './typedNumber';
import { useAuthStore, useAuthStoreCurrentStepsData } from './useAuthStore';

export function PhoneNumberStep() {
  const store = useAuthStore();
  const { currentStepData, source } = useAuthStoreCurrentStepsData();
  const { isLoading, call } = useAuthCheckPhoneNumber();
  const [shown, setShown] = useState(store.phoneNumber);
  const field = useRef<TextInputInstance>(null);

  // The step is added last, so the view it brings up finds the auth type and encryption data
  // already stored.
  function follow({ action, authType, message, a, p }: INextStep): void {
    toast('success', message);
    if (authType) store.setAuthType(authType);
    store.setEncryptionData({ a, p });
    store.setCurrentStep(action);
  }

  function submit(phoneNumber: string): void {
    // The keyboard's submit key gets here even while the button is disabled, with '' for an
    // incomplete number.
    if (!phoneNumber) return;
    call(phoneNumber, {
      onSend: () => analytics.trigger(EVENT_MAP.APP_PHONE_NEXT, { source, phoneNumber }),
      onAnswer: follow,
      onFailure: ({ message }) => analytics.trigger(EVENT_MAP.APP_PHONE_ERROR, { source, phoneNumber, message }),
    });
  }

  function enter(text: string): void {
    const number = typedNumber(text);
    // The answer that is on its way is for the number as it stands.
    if (number === undefined || isLoading) return;
    setShown(number);
    // They were typed for another number.
    if (number !== store.phoneNumber) store.setDetailsData({ firstName: '', lastName: '', email: '' });
    // "98765" stays visible in `shown` but is stored as '', which disables the button.
    if (number.length < NUMBER_LENGTH) return store.setPhoneData('');
    field.current?.blur();
    store.setPhoneData(number);
    // Passes `number` itself, because `store` is this render's snapshot and still holds the
    // previous value.
    if (currentStepData?.autoSubmitPhoneNumberEnabled) submit(number);
  }

  const takeHint = useEffectEvent(enter);
  const hasNumber = useEffectEvent(() => Boolean(store.phoneNumber));
  // A new `source` runs this again; the cleanup makes a hint still pending from the earlier run
  // count for nothing.
  useEffect(() => {
    let isShown = true;
    if (!hasNumber()) void requestPhoneNumberHint().then((hint) => hint && isShown && takeHint(hint));
    if (source) analytics.trigger(EVENT_MAP.APP_PHONE_SEEN, { source });
    return () => void (isShown = false);
  }, [source]);

  const submitStored = () => submit(store.phoneNumber);
  return (
    <AuthStepPage
      subtitle={currentStepData?.subtitle}
      button={{ testID: 'phoneNumber Submit', disabled: !store.phoneNumber, isLoading, onPress: submitStored }}
    >
      <PhoneNumberInput
        ref={field}
        placeholder="Phone Number"
        value={shown}
        onChangeText={enter}
        onSubmitEditing={submitStored}
      />
    </AuthStepPage>
  );
}
