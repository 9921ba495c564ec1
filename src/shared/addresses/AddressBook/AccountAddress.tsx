/*
 * Lists the customer's addresses in a scrolling panel, with one form for adding and another for
 * editing. A press on edit goes to `useAddressHandler`, which stores the address and opens the
 * sheet through `useBSController`; saving passes the result to the caller's action and closes the
 * sheet. A selection goes straight to the caller, and the mark moves only when a new
 * `selectedAddressId` comes back.
 */
import { ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ADDRESS_ACTION_LABELS } from '@/lumo/src/utils/addressConstants';
import { AddressForm } from '@/shared/addresses/AddressForm';
import { AddressListing } from '@/shared/addresses/AddressListing';

import { generateStyles } from './AddressBook.styles';
import { CartAddress, type ICartAddressProps } from './CartAddress';
import { type IAddressBookActions, useAddressHandler } from './useAddressHandler';
import { useBSController } from './useBSController';

export interface IAccountAddressProps {
  /**
   * Picked from the cart's props, so that both books take the same types for these three.
   */
  dynamicState: Pick<ICartAddressProps['dynamicState'], 'allAddresses' | 'allStates' | 'selectedAddressId'>;
  actions?: IAddressBookActions;
}

/** Picks the address that the checkout begins with. Addresses can be added and edited here, not deleted. */
export function AccountAddress({ dynamicState, actions = {} }: IAccountAddressProps) {
  const { allAddresses = [], allStates, selectedAddressId } = dynamicState;
  const styles = useThemedStyleSheet(generateStyles);
  const { state: shown, actions: sheets } = useBSController();
  // The handlers go to the forms unwrapped. The form calls `onEditAddress` with the address and
  // its id, so here the id arrives as the handler's second argument: editing address 2 calls the
  // caller's action with the record and '2', where the cart passes a screen name.
  const { addressToEdit, actions: handlers } = useAddressHandler(actions, sheets);

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Typography role="heading" variant="subheading-bold">
          Billing Address
        </Typography>
        <Typography variant="tag-regular" style={styles.subtitle}>
          Following address will be used on the checkout page by default
        </Typography>
      </View>
      <ScrollView nestedScrollEnabled style={[styles.panel, styles.limited]}>
        <AddressListing
          data={allAddresses}
          selectedAddressId={selectedAddressId ?? ''}
          actions={{ onAddressSelect: actions.onAddressSelect, onEdit: handlers.onHandleEditAddress }}
        />
      </ScrollView>
      <CustomPressable style={[styles.add, styles.primaryAdd]} onPress={sheets.openAddAddressBS}>
        <Typography variant="cta-label-lg" style={styles.primaryAddLabel}>
          {ADDRESS_ACTION_LABELS.ADD_A_NEW_ADDRESS}
        </Typography>
      </CustomPressable>
      <AddressForm
        isVisible={shown.showAddAddressBS}
        states={allStates}
        actions={{ onClose: sheets.closeAddAddressBS, onAddAddress: handlers.handleAddNewAddress }}
      />
      <AddressForm
        isVisible={shown.showEditAddressBS}
        address={addressToEdit}
        states={allStates}
        actions={{ onClose: sheets.closeEditAddressBS, onEditAddress: handlers.handleEditAddress }}
      />
    </View>
  );
}

// The same arrays as the cart's, not copies, so an entry added there counts here too.
AccountAddress.context = CartAddress.context;
AccountAddress.actions = CartAddress.actions;
