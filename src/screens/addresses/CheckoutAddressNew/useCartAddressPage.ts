import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { toast } from '@/core/toast';
import { useBottomSheetController } from '@/lumo/src/hooks';
import { type AddressRecord, useAddress } from '@/stores/addresses';
import { useSelectAddress } from '@/stores/checkout';

/** Joins the address book and the choice of the address that the payment is for. */
export function useCartAddressPage(addressId: string, isPaymentAddressSet: boolean) {
  const navigation = useNavigation();
  const [shouldShowAddAddressBS, openAddAddressBS, closeAddAddressBS] = useBottomSheetController();
  const [
    { allStates, allAddresses, hasAddresses, isAddressLoading },
    { onAddNewAddress, onEditAddress, onDeleteAddress },
  ] = useAddress();
  const choice = useSelectAddress({ addressId });
  const { selectedAddressId, selectedAddressItem, handleSelectAddress } = choice;

  const registerSelected = useEffectEvent(() => {
    if (!isPaymentAddressSet && selectedAddressId) void choice.setAddressForPayment(selectedAddressId);
  });
  useEffect(() => registerSelected(), []);

  function navigateToCheckoutPayment(): void {
    if (allAddresses.length === 0) openAddAddressBS();
    else if (choice.isPaymentAddressSet || isPaymentAddressSet)
      navigation.dispatch(RouteActions.push(SCREENS.PAYMENT_INTERSTITIAL));
    else toast('warning', 'Please select an address');
  }

  function handleAddNewAddress(address: AddressRecord): void {
    void onAddNewAddress(address);
    closeAddAddressBS();
  }

  return {
    state: {
      shouldShowAddAddressBS,
      allStates,
      allAddresses,
      hasAddresses,
      isAddressLoading,
      selectedAddressId,
      selectedAddressItem,
    },
    actions: {
      navigateToCheckoutPayment,
      closeAddAddressBS,
      handleAddNewAddress,
      onAddNewAddress,
      onEditAddress,
      onDeleteAddress,
      handleSelectAddress,
    },
  };
}
