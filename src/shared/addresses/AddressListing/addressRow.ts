import { MY_PROFILE_SOURCE } from '@/lumo/src/utils/addressConstants';
import type { AddressRecord } from '@/stores/addresses';

/** In the profile addresses are managed; everywhere else one is chosen. */
export const isProfileSource = (source: string): boolean => source.includes(MY_PROFILE_SOURCE);

export const isChosen = ({ id, aid }: AddressRecord, selectedAddressId?: string | null): boolean =>
  !!selectedAddressId && (id === selectedAddressId || aid === selectedAddressId);

/** What a row shows and hands to its actions. It has no region, so that an edited address gets its own looked up. */
export function addressRow(entry: AddressRecord, index: number) {
  const { id = '', aid = '', firstName = '', lastName = '', phoneNumber = '', email = '', source = '' } = entry;
  const { address = '', city = '', state = '', pincode = '' } = entry;
  // A last name of "." stands for none.
  const fullName = entry.fullName || `${firstName.trim()} ${lastName.replace('.', '')}`;
  return { id, aid, index, fullName, firstName, lastName, address, city, state, pincode, phoneNumber, email, source };
}
export type IAddressData = ReturnType<typeof addressRow>;

export const addressLine = ({ address, city, pincode }: IAddressData): string =>
  [address, city, pincode].filter(Boolean).join(', ').trim();
