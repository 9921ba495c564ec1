/*
 * Shows the delivery heading, the list of addresses and the sheets for adding, editing and
 * deleting. `useBSController` holds which sheet is open and `useAddressHandler` which address it
 * is about, so a row's button sets both and the sheet's own button then reaches the caller's
 * action. The lists and the selection are not kept here: a change shows once the parent passes new
 * `dynamicState`. Both forms get the same pincode and e-mail data.
 */
import { pick } from 'es-toolkit';
import { View } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { ADDRESS_ACTION_LABELS } from '@/lumo/src/utils/addressConstants';
import { AddressForm, type IAddAddress } from '@/shared/addresses/AddressForm';
import { AddressListing } from '@/shared/addresses/AddressListing';
import { AreYouSureBottomSheet } from '@/shared/addresses/AreYouSureBottomSheet';
import type { AddressRecord, IAddressStates } from '@/stores/addresses';

import { generateStyles } from './AddressBook.styles';
import { type IDeliveryLines, RenderPincodeData } from './RenderPincodeData';
import { type IAddressBookActions, useAddressHandler } from './useAddressHandler';
import { useBSController } from './useBSController';

/**
 * One list serves both the props type and the `pick` at runtime, so an action named here is
 * accepted from the caller and also handed to the forms. `as const` keeps the exact names, which
 * the type needs.
 */
const FOR_FORMS = [
  'getPinCodeDetails',
  'onAuthDetailsUpdate',
  'saveUserDetailsWithEmail',
  'onAddressFormSeen',
] as const;

/**
 * The e-mail and pincode fields and the form actions are taken from the form's own props, so their
 * types can't drift apart.
 */
export interface ICartAddressProps {
  dynamicState: Pick<IAddAddress, 'pinCodeDetails' | 'emailRegistered' | 'email'> & {
    /** Null leaves the heading out. */
    selectedAddressItem?: IDeliveryLines | null;
    allAddresses?: readonly AddressRecord[];
    allStates?: readonly IAddressStates[];
    selectedAddressId?: string | null;
    isAppShellVisible?: boolean;
  };
  actions?: IAddressBookActions & Pick<NonNullable<IAddAddress['actions']>, (typeof FOR_FORMS)[number]>;
}

/** Where an order goes, above the address book, which can be changed in place. */
export function CartAddress({ dynamicState, actions = {} }: ICartAddressProps) {
  // A default replaces undefined but not null. A missing `selectedAddressItem` therefore still
  // shows the heading, with empty lines, and only null leaves it out.
  const { selectedAddressItem = {}, allAddresses = [], allStates, isAppShellVisible = false } = dynamicState;
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();
  // The handlers need the sheets' actions, so this call comes first.
  const { state: shown, actions: sheets } = useBSController();
  const { addressToEdit, actions: handlers } = useAddressHandler(actions, sheets);
  // `allStates` reaches the forms under the name `states`.
  const formData = { ...pick(dynamicState, ['pinCodeDetails', 'emailRegistered', 'email']), states: allStates };
  const formActions = pick(actions, FOR_FORMS);

  return (
    <View style={styles.column}>
      {selectedAddressItem && <RenderPincodeData {...selectedAddressItem} isAppShellVisible={isAppShellVisible} />}
      <View style={styles.panel}>
        <AddressListing
          data={allAddresses}
          selectedAddressId={dynamicState.selectedAddressId ?? ''}
          source={SCREENS.MY_PROFILE}
          actions={{
            onAddressSelect: actions.onAddressSelect,
            onEdit: handlers.onHandleEditAddress,
            onDelete: handlers.onHandleDeleteAddress,
          }}
        />
        <CustomPressable style={[styles.add, styles.lightAdd]} onPress={sheets.openAddAddressBS}>
          <Typography variant="cta-label-lg" style={styles.lightAddLabel}>
            {ADDRESS_ACTION_LABELS.ADD_A_NEW_ADDRESS}
          </Typography>
        </CustomPressable>
      </View>
      <AddressForm
        {...formData}
        isVisible={shown.showAddAddressBS}
        actions={{
          ...formActions,
          onClose: sheets.closeAddAddressBS,
          // The wrapper fixes the second argument to the profile screen's name, whatever else the
          // form passes.
          onAddAddress: (address) => handlers.handleAddNewAddress(address, SCREENS.MY_PROFILE),
        }}
      />
      <AddressForm
        {...formData}
        isVisible={shown.showEditAddressBS}
        address={addressToEdit}
        actions={{
          ...formActions,
          onClose: sheets.closeEditAddressBS,
          // The form also passes the address's id as a second argument. The wrapper drops it, so
          // the caller gets the screen's name there, and finds the id in the record.
          onEditAddress: (address) => handlers.handleEditAddress(address, SCREENS.MY_PROFILE),
        }}
      />
      <AreYouSureBottomSheet
        isVisible={shown.showDeleteAddressBS}
        title={texts.ADDRESS_DELETE_TITLE}
        subTitle={texts.ADDRESS_DELETE_SUBTITLE}
        acceptLabel={texts.ADDRESS_DELETE_BUTTON_LABEL}
        actions={{
          acceptAction: handlers.handleDeleteAddress,
          cancelAction: sheets.closeDeleteAddressBS,
          onClose: sheets.closeDeleteAddressBS,
        }}
      />
    </View>
  );
}

// `AccountAddress` uses this array and the next one as its own, so a change to either reaches both
// books.
CartAddress.context = ['selectedAddressItem', 'allAddresses', 'selectedAddressId', 'allStates'];
CartAddress.actions = ['onAddressSelect', 'onAddNewAddress', 'onEditAddress', 'onDeleteAddress'];
