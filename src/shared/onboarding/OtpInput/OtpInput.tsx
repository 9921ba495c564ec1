import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { listenForMessages } from '@/platform/sms-retriever';
import { OTP_LENGTH } from '@/shared/onboarding/otpEntry';
import { type ITextInputBoxProps, TextInputBox } from '@/shared/onboarding/TextInputBox';

export interface IOtpInputProps extends Pick<
  ITextInputBoxProps,
  'value' | 'errorMessage' | 'placeholderTextColor' | 'ref' | 'onBlur'
> {
  onChange: (otp: string) => void;
  /** Is called with each password that is whole, so that nobody has to press a button. */
  onComplete: (otp: string) => void;
  /** The password was read from its message. */
  onAutoFill: () => void;
  /** Refuses a text that holds more than digits. Without it the digits are picked out. */
  onOtherCharacters?: () => void;
  onListeningFailure?: (reason: string) => void;
  /** The field as the back end describes it. `validRegex` then says alone what is taken, also a longer password. */
  described?: { validRegex?: RegExp; placeholder?: string; props?: Partial<ITextInputBoxProps> };
}

/** Takes the one-time password, typed or read from its message. */
export function OtpInput({
  value,
  onChange,
  onComplete,
  onAutoFill,
  onOtherCharacters,
  onListeningFailure,
  described,
  ...field
}: IOtpInputProps) {
  function enter(text: string): void {
    const otp = described ? text : text.replace(/\D/g, '').slice(0, OTP_LENGTH);
    if (otp === value || described?.validRegex?.test(otp) === false) return;
    onChange(otp);
    if (otp.length >= OTP_LENGTH) onComplete(otp);
  }

  const readMessage = useEffectEvent((message: string) => {
    const [otp] = /\d{4}/.exec(message) ?? [];
    if (!otp) return;
    onAutoFill();
    enter(otp);
  });
  const reportFailure = useEffectEvent((reason: string) => onListeningFailure?.(reason));
  useEffect(
    () =>
      listenForMessages(
        (message) => readMessage(message),
        (reason) => reportFailure(reason),
      ),
    [],
  );

  return (
    <TextInputBox
      {...field}
      value={value}
      placeholder={described?.placeholder ?? 'OTP'}
      testID="otp"
      keyboardType="number-pad"
      inputMode="numeric"
      textContentType="oneTimeCode"
      autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
      // After a refusal the first digit takes the place of all.
      selectTextOnFocus
      {...described?.props}
      onChangeText={(text) => (onOtherCharacters && /\D/.test(text) ? onOtherCharacters() : enter(text))}
    />
  );
}
