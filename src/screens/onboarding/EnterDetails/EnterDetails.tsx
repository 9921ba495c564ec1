import { mapValues } from 'es-toolkit';
import { useState } from 'react';
import { Controller, useForm } from 'react-hook-form';

import { Button, type IButtonProps } from '@/shared/onboarding/Button';
import { enterDetailsValidation, type ICustomerDetails } from '@/shared/onboarding/enterDetailsValidation';
import { type ITextInputBoxProps, TextInputBox } from '@/shared/onboarding/TextInputBox';
import { useFocusOnArrival } from '@/shared/onboarding/useFocusOnArrival';

import { type ILoginPageProps, LoginPage } from '../login-form/LoginPage';

export interface IEnterDetailsProps
  extends Pick<ILoginPageProps, 'title' | 'subtitle' | 'bannerImage'>, Pick<IButtonProps, 'privacyInfoUrls'> {
  cta: Pick<IButtonProps, 'label'>;
  placeholderTextColor?: string;
  firstNameWithCharacterPattern: string;
  lastNameWithCharacterPattern: string;
  onSubmit: (details: ICustomerDetails) => void;
}

interface IField extends Pick<
  ITextInputBoxProps,
  'placeholder' | 'autoComplete' | 'textContentType' | 'keyboardType' | 'autoCapitalize'
> {
  name: keyof ICustomerDetails;
}

const FIELDS: readonly IField[] = [
  {
    name: 'firstName',
    placeholder: 'First Name',
    autoComplete: 'given-name',
    textContentType: 'givenName',
    autoCapitalize: 'words',
  },
  {
    name: 'lastName',
    placeholder: 'Last Name',
    autoComplete: 'family-name',
    textContentType: 'familyName',
    autoCapitalize: 'words',
  },
  {
    name: 'email',
    placeholder: 'Email ID',
    autoComplete: 'email',
    textContentType: 'emailAddress',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
];

/** In milliseconds. */
const PAUSE_BEFORE_FOCUS = 100;

/** Asks somebody new who they are. */
export function EnterDetails({
  title,
  subtitle,
  bannerImage,
  cta,
  privacyInfoUrls,
  placeholderTextColor,
  firstNameWithCharacterPattern,
  lastNameWithCharacterPattern,
  onSubmit,
}: IEnterDetailsProps) {
  const { control, formState, handleSubmit, setFocus } = useForm<ICustomerDetails>({
    mode: 'onChange',
    defaultValues: { firstName: '', lastName: '', email: '' },
  });
  const submit = () => void handleSubmit((details) => onSubmit(mapValues(details, (text) => text.trim())))();
  const [hasChosenField, setHasChosenField] = useState(false);
  // Somebody quick is typing elsewhere by then, and their letters would end up in the first name.
  useFocusOnArrival(() => {
    if (!hasChosenField) setFocus('firstName');
  }, PAUSE_BEFORE_FOCUS);
  const patterns = { firstName: firstNameWithCharacterPattern, lastName: lastNameWithCharacterPattern, email: '' };

  return (
    <LoginPage title={title} subtitle={subtitle} bannerImage={bannerImage}>
      {FIELDS.map(({ name, ...input }) => (
        <Controller
          key={name}
          control={control}
          name={name}
          rules={{
            validate: (_, details) =>
              enterDetailsValidation(details, patterns[name], name)[0][name]?.errorMessage || true,
          }}
          render={({ field: { ref, value, onChange, onBlur }, fieldState: { error } }) => (
            <TextInputBox
              {...input}
              ref={ref}
              testID={name}
              accessibilityLabel={name}
              placeholderTextColor={placeholderTextColor}
              value={value}
              errorMessage={error?.message}
              onChangeText={onChange}
              onFocus={() => setHasChosenField(true)}
              onBlur={onBlur}
            />
          )}
        />
      ))}
      <Button label={cta.label} disabled={!formState.isValid} privacyInfoUrls={privacyInfoUrls} onPress={submit} />
    </LoginPage>
  );
}
