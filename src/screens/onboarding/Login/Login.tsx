import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';

import { readPhoneNumber } from '@/shared/onboarding/readPhoneNumber';

import { Button, type IButtonProps } from '../login-form/Button';
import { type ILoginPageProps, LoginPage } from '../login-form/LoginPage';
import { TextInputBox } from '../login-form/TextInputBox';
import { useFocusOnArrival } from '../login-form/useFocusOnArrival';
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

  const field = useRef<TextInputInstance>(null);
  useFocusOnArrival(() => field.current?.focus());
  // Android's back button puts the keyboard away and leaves the field its focus.
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => hidden.remove();
  }, []);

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
      <TextInputBox
        ref={field}
        value={phoneNumber}
        errorMessage={errorMessage}
        prefix="+91"
        placeholder="Phone number"
        placeholderTextColor={placeholderTextColor}
        accessibilityLabel="Phone Number"
        testID="phoneNumber"
        keyboardType="phone-pad"
        inputMode="tel"
        textContentType="telephoneNumber"
        autoComplete="tel"
        onChangeText={enter}
        onBlur={() => setErrorMessage((message) => errorOnLeaving(phoneNumber) || message)}
        onSubmitEditing={() => send(phoneNumber)}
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
