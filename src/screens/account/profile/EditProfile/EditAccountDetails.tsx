import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { enterDetailsValidation, type ICustomerDetails } from '@/shared/onboarding/enterDetailsValidation';

import { FormField } from '../FormField';
import { generateStyles } from './EditProfile.styles';

export interface IAccountDetails extends ICustomerDetails {
  phoneNumber: string;
}

export interface IEditAccountDetailsProps {
  dynamicState: { userDetails: IAccountDetails & { isEmailEditable?: boolean } };
  actions: { onUpdateUserDetails: (details: IAccountDetails) => unknown };
}

type Detail = keyof ICustomerDetails;

const LETTERS_AND_SPACES = String.raw`^[A-Za-z\s]+$`;
const REQUIRED = { required: true };
const NAME_RULES = { required: true, maxLength: 15, pattern: /^[A-Za-z]/ };

export function EditAccountDetails({ dynamicState: { userDetails }, actions }: IEditAccountDetailsProps) {
  const { firstName, lastName, email, phoneNumber, isEmailEditable = false } = userDetails;
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  const { control, getValues, handleSubmit } = useForm<IAccountDetails>({
    mode: 'onChange',
    // An earlier save may end only now.
    values: { firstName, lastName, email: isEmailEditable ? '' : email, phoneNumber },
    resetOptions: { keepDirtyValues: true },
  });
  const [messages, setMessages] = useState<Partial<Record<Detail, string>>>({});
  const [isValid, setIsValid] = useState(true);

  /** All details decide about the button; only the one being typed gets a message. */
  function check(changed: Detail): void {
    const [errors, areAllValid] = enterDetailsValidation(getValues(), LETTERS_AND_SPACES, changed, true);
    setIsValid(areAllValid);
    setMessages((before) => ({ ...before, [changed]: errors[changed]?.errorMessage }));
  }

  const stateOf = (name: Detail) => ({
    control,
    name,
    error: { message: messages[name] },
    test: { testID: `${name}Input` },
  });
  const nameField = { rules: NAME_RULES, containerStyle: styles.name };

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <Typography role="heading" variant="heading-md-bold" style={styles.title}>
          {texts.EDIT_ACCOUNT_TITLE}
        </Typography>
        <View style={styles.names}>
          <FormField
            state={{ ...stateOf('firstName'), ...nameField, label: texts.EDIT_ACCOUNT_FNAME_LABEL }}
            textFieldConfig={{ placeholder: texts.EDIT_ACCOUNT_FNAME_PLACEHOLDER, autoCapitalize: 'words' }}
            actions={{ handleOnSubmitDetail: () => check('firstName') }}
          />
          <FormField
            state={{ ...stateOf('lastName'), ...nameField, label: texts.EDIT_ACCOUNT_LNAME_LABEL }}
            textFieldConfig={{ placeholder: texts.EDIT_ACCOUNT_LNAME_PLACEHOLDER, autoCapitalize: 'words' }}
            actions={{ handleOnSubmitDetail: () => check('lastName') }}
          />
        </View>
        <FormField
          state={{ ...stateOf('email'), rules: REQUIRED, label: texts.EDIT_ACCOUNT_EMAIL_LABEL }}
          textFieldConfig={{
            placeholder: texts.EDIT_ACCOUNT_EMAIL_PLACEHOLDER,
            editable: isEmailEditable,
            keyboardType: 'email-address',
            autoCapitalize: 'none',
          }}
          actions={{ handleOnSubmitDetail: () => check('email') }}
        />
        <FormField
          state={{
            control,
            name: 'phoneNumber',
            rules: REQUIRED,
            label: texts.EDIT_ACCOUNT_PHONE_LABEL,
            test: { testID: 'phoneNumberInput' },
          }}
          textFieldConfig={{ placeholder: texts.EDIT_ACCOUNT_PHONE_PLACEHOLDER, editable: false }}
        />
      </ScrollView>
      <View style={styles.save}>
        <Button
          testID="saveButton"
          textVariant="cta-label-lg"
          fullWidth
          disabled={!isValid}
          onPress={() => void handleSubmit((details) => actions.onUpdateUserDetails(details))()}
        >
          {texts.EDIT_ACCOUNT_SAVE_LABEL}
        </Button>
      </View>
    </>
  );
}
