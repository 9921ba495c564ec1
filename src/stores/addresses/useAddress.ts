import { useRawUserStore } from '@/session/user';
import { analytics } from '@/utils/analytics';

import { setDefaultAddress } from './addressOperations';
import type { AddressRecord, IAddressStates, IRequiredFields } from './addressRecord';
import {
  onAddNewAddress,
  onAddressFormSeen,
  onDeleteAddress,
  onEditAddress,
  onErrorAddress,
  triggerAddressAnalytics,
} from './reportedOperations';
import { useAddressLocal } from './useAddressLocal';
import { useDeliveryEstimate } from './useDeliveryEstimate';

const NO_ADDRESSES: readonly AddressRecord[] = [];
const NO_STATES: readonly IAddressStates[] = [];
const NO_REQUIREMENTS: IRequiredFields = {};

/** What screens and sheets work with. It fetches nothing by itself, and each user has a delivery estimate of its own. */
export function useAddress() {
  const [{ addresses, stateDropDown, hasAddresses, selectedAddressId, isAddressLoading }] = useAddressLocal();
  const { pinCodeDetails, isDataLoading, getPinCodeDetails } = useDeliveryEstimate();
  const user = useRawUserStore((store) => store.user);

  const state = {
    allAddresses: addresses?.address ?? NO_ADDRESSES,
    hasAddresses,
    selectedAddressId,
    allStates: stateDropDown?.availableRegions ?? NO_STATES,
    isAddressLoading,
    pinCodeDetails,
    isDataLoading,
    emailRegistered: Boolean(user.emailRegistered),
    phoneNumber: user.phoneNumber || '',
    isLoggedIn: Boolean(user.isLoggedIn),
    analytics,
    requiredFields: addresses?.requiredFields ?? NO_REQUIREMENTS,
  };
  const actions = {
    onAddNewAddress,
    onEditAddress,
    onDeleteAddress,
    setDefaultAddress,
    getPinCodeDetails,
    onAddressFormSeen,
    onErrorAddress,
    triggerAddressAnalytics,
  };
  return [state, actions] as const;
}
