import { type ITextInputBoxProps, TextInputBox } from '@/shared/onboarding/TextInputBox';

export function PhoneNumberInput(field: Omit<ITextInputBoxProps, 'placeholder' | 'prefix'>) {
  return (
    <TextInputBox
      {...field}
      prefix="+91"
      placeholder="Phone number"
      accessibilityLabel="Phone Number"
      testID="phoneNumber"
      keyboardType="phone-pad"
      inputMode="tel"
      textContentType="telephoneNumber"
      autoComplete="tel"
    />
  );
}
