import { useFormState, useWatch } from 'react-hook-form';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { getIsFormValid } from '@/lumo/src/utils/addressValidation';

import { generateStyles } from './AddressForm.styles';
import type { AddressSheetForm } from './useAddressSheetForm';

export function FormButtons({ form, isDataLoading }: { form: AddressSheetForm; isDataLoading: boolean }) {
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  const { control, selectedState } = form;
  const { isValid, isSubmitting } = useFormState({ control });
  // A new pincode empties the city without a check, which leaves the form valid.
  const city = useWatch({ control, name: 'city' });
  const canSave = getIsFormValid(selectedState, isValid && city !== '');

  return (
    <View style={[styles.row, styles.buttons]}>
      <CustomPressable
        testID="cancelCta"
        accessibilityLabel="cancelCta"
        style={[styles.button, styles.cancel]}
        onPress={form.close}
      >
        <Typography variant="cta-label-sm" style={styles.cancelLabel}>
          {texts.ADDRESS_CANCEL_BUTTON_LABEL}
        </Typography>
      </CustomPressable>
      <CustomPressable
        testID="saveCta"
        accessibilityLabel="saveCta"
        disabled={!canSave || isSubmitting}
        style={[styles.button, canSave ? styles.save : styles.disabledSave]}
        onPress={form.save}
      >
        {isDataLoading ? (
          <ActivityIndicator color={styles.saveLabel.color} />
        ) : (
          <Typography variant="cta-label-sm" style={styles.saveLabel}>
            {texts.ADDRESS_SAVE_BUTTON_LABEL}
          </Typography>
        )}
      </CustomPressable>
    </View>
  );
}
