/*
 * A text field set up for phone numbers. The caller's props are spread first, so the prefix,
 * keyboard and autofill settings given here win over them.
 */
import { type ITextInputBoxProps, TextInputBox } from '@/shared/onboarding/TextInputBox';

/**
 * The prefix is fixed and can't be passed; the placeholder becomes optional because it has a
 * default.
 */
type Props = Omit<ITextInputBoxProps, 'placeholder' | 'prefix'> & { placeholder?: string };

export function PhoneNumberInput({ placeholder = 'Phone number', ...field }: Props) {
  return (
    <TextInputBox
      {...field}
      prefix="+91"
      placeholder={placeholder}
      accessibilityLabel="Phone Number"
      testID="phoneNumber"
      keyboardType="phone-pad"
      inputMode="tel"
      textContentType="telephoneNumber"
      autoComplete="tel"
    />
  );
}
