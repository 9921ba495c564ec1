import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_FORM_CONSTANTS as FORM, VALID_PIN_CODE_REGEX } from '@/lumo/src/utils/addressConstants';

import { generateStyles } from './AddressForm.styles';
import { CustomInput } from './CustomInput';
import { NO_STATE } from './formValues';
import type { AddressSheetForm } from './useAddressSheetForm';

const LONGEST_NAME = 20;

/** It holds also where the back end's texts lack its message. */
const rule = <Value,>(value: Value, message = '') => ({ value, message });

export function PersonalDetails({ control }: Pick<AddressSheetForm, 'control'>) {
  const texts = useLocalisationContext();
  return (
    <CustomInput
      control={control}
      name={FORM.FIRST_NAME_KEY}
      rules={{
        required: rule(true, texts.ADDRESS_FNAME_REQUIRED_TEXT),
        maxLength: rule(LONGEST_NAME, texts.ADDRESS_FNAME_MAX_TEXT),
        pattern: rule(FORM.TEXT_PATTERN, texts.ADDRESS_FNAME_VALID_TEXT),
      }}
      label={texts.ADDRESS_FNAME_LABEL}
      placeholder={texts.ADDRESS_FNAME_PLACEHOLDER}
      autoComplete={FORM.NAME_AUTOCOMPLETE}
      testID="nameInput"
    />
  );
}

export function AddressDetails({ form, onStatePress }: { form: AddressSheetForm; onStatePress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  const { control, selectedState, isStateMissing } = form;
  return (
    <>
      <CustomInput
        control={control}
        name={FORM.ADDRESS}
        rules={{ required: rule(true, texts.ADDRESS_ADDRESS_REQUIRED_TEXT) }}
        label={texts.ADDRESS_ADDRESS_LABEL}
        placeholder={texts.ADDRESS_ADDRESS_PLACEHOLDER}
        autoComplete={FORM.ADDRESS_AUTOCOMPLETE}
        testID={texts.ADDRESS_ADDRESS_LABEL}
      />
      <View style={styles.row}>
        <CustomInput
          control={control}
          name={FORM.PINCODE_KEY}
          rules={{
            required: rule(true, texts.ADDRESS_PINCODE_REQUIRED_TEXT),
            maxLength: rule(FORM.PINCODE_LIMIT, texts.ADDRESS_PINCODE_MAX_TEXT),
            minLength: rule(FORM.PINCODE_LIMIT, texts.ADDRESS_PINCODE_MIN_TEXT),
            pattern: rule(VALID_PIN_CODE_REGEX, texts.ADDRESS_PINCODE_VALID_TEXT),
          }}
          label={texts.ADDRESS_PINCODE_LABEL}
          placeholder={texts.ADDRESS_PINCODE_PLACEHOLDER}
          autoComplete={FORM.PINCODE_AUTOCOMPLETE}
          keyboardType="numeric"
          maxLength={FORM.PINCODE_LIMIT}
          testID={texts.ADDRESS_PINCODE_LABEL}
          style={styles.pincode}
          onChangeText={form.onPincodeChange}
        />
        <CustomInput
          control={control}
          name={FORM.CITY_KEY}
          rules={{
            required: rule(true, texts.ADDRESS_CITY_REQUIRED_TEXT),
            maxLength: rule(LONGEST_NAME, texts.ADDRESS_CITY_MAX_TEXT),
            pattern: rule(FORM.TEXT_PATTERN, texts.ADDRESS_CITY_VALID_TEXT),
          }}
          label={texts.ADDRESS_CITY_LABEL}
          placeholder={texts.ADDRESS_CITY_PLACEHOLDER}
          autoComplete={FORM.CITY_AUTOCOMPLETE}
          testID="townInputBox"
          style={styles.share}
        />
        <View style={styles.share}>
          <Typography variant="tag-regular" style={styles.label}>
            {texts.ADDRESS_STATE_LABEL}
          </Typography>
          <CustomPressable
            testID="state"
            accessibilityLabel={`${texts.ADDRESS_STATE_LABEL}: ${selectedState === NO_STATE ? 'none' : selectedState}`}
            style={styles.state}
            onPress={onStatePress}
          >
            <Typography variant="cta-label-lg" numberOfLines={1} style={selectedState === NO_STATE && styles.noState}>
              {selectedState}
            </Typography>
          </CustomPressable>
          {isStateMissing && selectedState === NO_STATE && (
            <Typography accessibilityLiveRegion="polite" variant="tag-regular" style={styles.error}>
              {texts.ADDRESS_STATE_REQUIRED_TEXT}
            </Typography>
          )}
        </View>
      </View>
    </>
  );
}

export function EmailDetails({ control }: Pick<AddressSheetForm, 'control'>) {
  return (
    <CustomInput
      control={control}
      name={FORM.EMAIL_KEY}
      rules={{ required: FORM.EMAIL_IS_REQUIRED, pattern: { value: FORM.EMAIL_PATTERN, message: FORM.VALID_EMAIL } }}
      label={FORM.EMAIL}
      placeholder={FORM.EMAIL_PLACEHOLDER}
      autoCapitalize="none"
    />
  );
}
