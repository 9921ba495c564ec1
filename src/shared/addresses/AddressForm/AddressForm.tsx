import { ScrollView, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useBottomSheetController, useIsKeyboardVisible, useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';

import { generateStyles } from './AddressForm.styles';
import { AddressDetails, EmailDetails, PersonalDetails } from './fields';
import { FormButtons } from './FormButtons';
import { StateList } from './StateList';
import type { IAddAddress } from './types';
import { useAddressSheetForm } from './useAddressSheetForm';
import { useKeyboardMargin } from './useKeyboardMargin';

/** The sheet in which an address is added or edited. It sends nothing and closes nothing: its holder does. */
export function AddressForm(props: IAddAddress) {
  const { isVisible, address, states = [], pinCodeDetails, isDataLoading = false, emailRegistered } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  const form = useAddressSheetForm(props);
  const [isListOpen, openList, closeList] = useBottomSheetController();
  const { isKeyboardVisible } = useIsKeyboardVisible();
  const marginBottom = useKeyboardMargin();
  const deliveryText = props.showEstimatedDelivery ? pinCodeDetails?.toastText : undefined;

  return (
    <BaseBottomSheet
      visible={isVisible}
      heightPercentage={0.8}
      containerStyle={!isKeyboardVisible && styles.halfWindow}
      onBackButtonPress={form.close}
      onBackdropPress={form.close}
    >
      <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
        <Typography role="heading" variant="heading-sm-bold">
          {address?.id ? FORM.EDIT_ADDRESS : FORM.ADD_NEW_ADDRESS}
        </Typography>
        <PersonalDetails control={form.control} />
        <AddressDetails form={form} onStatePress={openList} />
        {!!deliveryText && (
          <View style={styles.estimate}>
            <OptimizedImage source={{ uri: FORM.TRUCK_IMAGE_URL }} viewWidth="SMALL" style={styles.truck} />
            <Typography variant="tag-regular" style={styles.share}>
              {`${texts.ADDRESS_DELIVERY_ESTIMATE_TEXT} ${deliveryText}`}
            </Typography>
          </View>
        )}
        {!emailRegistered && <EmailDetails control={form.control} />}
      </ScrollView>
      <View style={{ marginBottom }}>
        <FormButtons form={form} isDataLoading={isDataLoading} />
      </View>
      <StateList isVisible={isListOpen} states={states} onPick={form.setSelectedState} onClose={closeList} />
    </BaseBottomSheet>
  );
}

AddressForm.actions = ['onAddAddress', 'onEditAddress'] as const;
