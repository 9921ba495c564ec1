import { hydrateUser, useRawUserStore } from '@/session/user';
import { analytics, EVENT_MAP, pushToDataLayer } from '@/utils/analytics';

import { type AddressOutcome, createAddress, deleteAddress, updateAddress } from './addressOperations';
import type { AddressRecord } from './addressRecord';
import { useAddressStore } from './useAddressStore';

// What a customer does with their addresses, with its events. `source` tells where they did it.

const customer = () => useRawUserStore.getState().user;

const aboutCustomer = () => ({
  emailRegistered: Boolean(customer().emailRegistered),
  noOfAddresses: useAddressStore.getState().addresses?.address.length ?? 0,
});

const formSource = (source: string, isEdit: boolean) => `${source}_${isEdit ? 'Edit' : 'New'}`;

export interface IAddressEvent {
  /** `index` is its place in the list. */
  readonly address?: AddressRecord & { readonly index?: number };
  /** The customer has only pressed Edit so far. */
  readonly editAddressClick?: boolean;
}

export function triggerAddressAnalytics(data: IAddressEvent, source = '', isEdit = false): void {
  analytics.trigger(data.editAddressClick ? EVENT_MAP.ADDRESS_EDIT : EVENT_MAP.ADDRESS_FILLED, {
    ...data,
    ...aboutCustomer(),
    source: formSource(source, isEdit),
    street: data.address?.address ?? '',
  });
}

export function onAddressFormSeen(source = '', isEdit = false): void {
  analytics.trigger(EVENT_MAP.ADDRESS_SEEN, {
    ...aboutCustomer(),
    source: formSource(source, isEdit),
    goGwikAddressFlag: false,
  });
}

export function onErrorAddress(details: object, source = ''): void {
  analytics.trigger(EVENT_MAP.ADDRESS_ERRORS, { ...details, ...aboutCustomer(), source });
}

/** For `wasSent` see `createAddress`. */
export async function onAddNewAddress(address: AddressRecord, source = '', wasSent?: boolean): Promise<AddressOutcome> {
  const { phoneNumber, emailRegistered } = customer();
  const request = { ...address, addressEmail: address.email, phoneNumber: address.phoneNumber || phoneNumber };
  triggerAddressAnalytics({ address }, source);
  pushToDataLayer({ gokwikAddressesAvailable: false, gokwikAddressesCount: 0, gokwikEmailExists: false });
  const outcome = await createAddress(request, wasSent);
  // The back end takes the address's e-mail for the customer's own.
  if (!emailRegistered) void hydrateUser({ source: 'Add New Address', isQuiet: true });
  return outcome;
}

export function onEditAddress(address: AddressRecord, source = ''): Promise<AddressOutcome> {
  const { phoneNumber, email } = customer();
  triggerAddressAnalytics({ address }, source, true);
  return updateAddress({
    ...address,
    phoneNumber: address.phoneNumber || phoneNumber,
    email: email || address.email || '',
  });
}

export function onDeleteAddress(address: AddressRecord, source = ''): void {
  if (!address.id) return;
  analytics.trigger(EVENT_MAP.ADDRESS_DELETED_NEW, { address, ...aboutCustomer(), source });
  void deleteAddress(address.id);
}
