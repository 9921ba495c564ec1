import { CART_SOURCE, CHECKOUT_SOURCE } from '@/lumo/src/utils/addressConstants';
import { fetchUser } from '@/session/user';
import type { IAddressNavigation } from '@/shared/addresses/AddressesSave';
import { useAddress } from '@/stores/addresses';
import { findAddress, type useCartPage, useFetchAddressAndStates } from '@/stores/checkout';
import { analytics, EVENT_MAP } from '@/utils/analytics';

const FROM_CART = { source: `${CHECKOUT_SOURCE}_${CART_SOURCE}` };

const onChangeAddress = () => analytics.trigger(EVENT_MAP.CHANGE_ADDRESS_CLICKED, FROM_CART);

/** What a cart's strip needs to say where the order goes, and to change that. */
export function useAddressStrip(
  page: ReturnType<typeof useCartPage>,
  navigation: IAddressNavigation,
  addressParams?: object,
) {
  useFetchAddressAndStates({ fetchAddress: true, fetchStates: true });
  const [{ allAddresses, allStates, hasAddresses, emailRegistered, pinCodeDetails }, book] = useAddress();
  const { requiredFields, selectedAddressId, selectedAddressItem } = page.state;
  const pincode = findAddress(allAddresses, selectedAddressId)?.pincode;
  // Until there is one for this address, the last estimate is about another town.
  const isEstimated = !pincode || pinCodeDetails.pincode === pincode;
  return {
    dynamicState: {
      allAddresses,
      allStates,
      hasAddresses,
      emailRegistered,
      pinCodeDetails: isEstimated ? pinCodeDetails : {},
      requiredFields,
      selectedAddressId,
      selectedAddressItem,
      showDeliveryMsg: true,
    },
    staticState: { navigation, addressParams: { ...FROM_CART, ...addressParams } },
    actions: {
      onAddressSelect: page.actions.handleSelectAddress,
      setDefaultAddress: book.setDefaultAddress,
      onDeleteAddress: book.onDeleteAddress,
      getPinCodeDetails: book.getPinCodeDetails,
      triggerAddressAnalytics: book.triggerAddressAnalytics,
      onChangeAddress,
      hydrateUser: fetchUser,
    },
  };
}
