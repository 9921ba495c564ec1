import { useState } from 'react';
import { Keyboard } from 'react-native';

import { Button, type IButtonProps } from '@/shared/onboarding/Button';
import { PhoneNumberInput } from '@/shared/onboarding/PhoneNumberInput';
import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';
import { useFocusOnArrival } from '@/shared/onboarding/useFocusOnArrival';
import { useKeyboardField } from '@/shared/onboarding/useKeyboardField';

import { type ILoginPageProps, LoginPage } from '../login-form/LoginPage';
import { errorOnLeaving, errorOnSending, errorWhileTyping, type IPhonePatterns, isTooLong } from './phoneNumber';

export interface ILoginProps
  extends
    IPhonePatterns,
    Pick<ILoginPageProps, 'title' | 'subtitle' | 'bannerImage'>,
    Pick<IButtonProps, 'privacyInfoUrls'> {
  cta: Pick<IButtonProps, 'label'>;
  placeholderTextColor?: string;
  /** A number goes off as soon as it is valid. */
  autoSubmitPhoneNumberEnabled: boolean;
  isLoading: boolean;
  sendOTP: (phoneNumber: string) => void;
}

/** In milliseconds. */
const PAUSE_BEFORE_FOCUS = 150;

/** Where the login begins: asks for the phone number that the password goes to. */
export function Login({
  title,
  subtitle,
  bannerImage,
  cta,
  privacyInfoUrls,
  placeholderTextColor,
  autoSubmitPhoneNumberEnabled,
  isLoading,
  sendOTP,
  ...patterns
}: ILoginProps) {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const canBeSent = !errorOnSending(phoneNumber, patterns);

  const field = useKeyboardField();
  useFocusOnArrival(() => field.current?.focus(), PAUSE_BEFORE_FOCUS);

  function enter(text: string): void {
    const typed = readPhoneNumber(text);
    if (isTooLong(typed)) return;
    setPhoneNumber(typed);
    setErrorMessage(errorWhileTyping(typed, patterns));
    if (autoSubmitPhoneNumberEnabled && !errorOnSending(typed, patterns)) send(typed);
  }

  function send(typed: string): void {
    Keyboard.dismiss();
    const error = errorOnSending(typed, patterns);
    setErrorMessage(error);
    if (!error) sendOTP(typed);
  }

  return (
    <LoginPage title={title} subtitle={subtitle} bannerImage={bannerImage}>
      <PhoneNumberInput
        ref={field}
        value={phoneNumber}
        errorMessage={errorMessage}
        placeholderTextColor={placeholderTextColor}
        onChangeText={enter}
        onBlur={() => setErrorMessage((message) => errorOnLeaving(phoneNumber) || message)}
      />
      <Button
        label={cta.label}
        disabled={isLoading || !canBeSent}
        privacyInfoUrls={privacyInfoUrls}
        onPress={() => send(phoneNumber)}
      />
    </LoginPage>
  );
}
