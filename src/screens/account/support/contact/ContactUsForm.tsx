import { uniq } from 'es-toolkit';
import { useForm, type ValidationRule } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import Chevron from '@/lumo/src/components/common/Chevron';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import DropDown from '@/lumo/src/components/core/DropDown';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { FormField } from '../../profile/FormField';
import { EMAIL, FULL_NAME, type IUserDetails, MESSAGE, PHONE_NUMBER, SUBJECT } from './formFields';

export interface IContactUsFormProps {
  categories?: readonly string[];
  /** The host keeps the chosen category; "" is none. */
  dynamicState: { category?: string };
  actions: {
    onFormSubmit?: (values: IUserDetails) => void;
    onDropDownSelect?: (category: string, index: number) => void;
  };
}

const EMPTY: IUserDetails = { name: '', email: '', phoneNumber: '', subject: '', message: '' };
const CATEGORY = 'Category';

const UpArrow = () => <Chevron color="#254078" />;

/** Lets somebody who isn't logged in write to support. */
export function ContactUsForm({ categories = [], dynamicState: { category = '' }, actions }: IContactUsFormProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const {
    control,
    handleSubmit,
    formState: { errors, isValid },
  } = useForm({ mode: 'all', defaultValues: EMPTY });

  const field = ({ NAME, LABEL }: { NAME: keyof IUserDetails; LABEL: string }, pattern?: ValidationRule<RegExp>) => ({
    control,
    name: NAME,
    label: LABEL,
    rules: { required: true, pattern },
    test: { testID: NAME, accessible: true },
  });

  return (
    <View style={styles.form}>
      <FormField state={field(FULL_NAME)} textFieldConfig={{ placeholder: FULL_NAME.PLACEHOLDER }} />
      <FormField
        state={{ ...field(EMAIL, { value: EMAIL.EMAIL_REGEX, message: EMAIL.MESSAGE }), error: errors.email }}
        textFieldConfig={{ placeholder: EMAIL.PLACEHOLDER, keyboardType: 'email-address', autoCapitalize: 'none' }}
      />
      <FormField
        state={{
          ...field(PHONE_NUMBER, { value: PHONE_NUMBER.PHONE_NUMBER_REGEX, message: PHONE_NUMBER.MESSAGE }),
          error: errors.phoneNumber,
        }}
        textFieldConfig={{ placeholder: PHONE_NUMBER.PLACEHOLDER, keyboardType: 'numeric', maxLength: 10 }}
      />
      <View style={styles.category}>
        <Typography variant="tag-regular" style={styles.categoryLabel}>
          {CATEGORY}
        </Typography>
        <View testID="category" accessibilityLabel="category">
          <DropDown
            config={{ label: CATEGORY, options: uniq(categories).map((value) => ({ label: value, value })) }}
            value={category}
            icon={category ? undefined : <UpArrow />}
            onSelect={actions.onDropDownSelect}
          />
        </View>
      </View>
      <FormField state={field(SUBJECT)} textFieldConfig={{ placeholder: SUBJECT.PLACEHOLDER }} />
      <FormField
        state={field(MESSAGE)}
        textFieldConfig={{ placeholder: MESSAGE.PLACEHOLDER, multiline: true, numberOfLines: 3 }}
      />
      <CustomPressable
        testID="submitCTA"
        accessibilityLabel="submitCTA"
        disabled={!isValid}
        style={[styles.submit, !isValid && styles.notYet]}
        onPress={() => handleSubmit((values) => actions.onFormSubmit?.(values))()}
      >
        <Typography variant="cta-label-lg" style={styles.submitLabel}>
          Submit
        </Typography>
      </CustomPressable>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    form: { padding: SIZE[2] },
    category: { gap: SIZE[0.5], paddingBottom: SIZE[2] },
    categoryLabel: { color: COLOR.TEXT.SECONDARY_TEXT, opacity: 0.4 },
    submit: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    notYet: { opacity: 0.5 },
    submitLabel: { color: COLOR.NEUTRALS.WHITE },
  });
