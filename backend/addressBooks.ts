import type { Address } from './data/addresses.ts';
import { MEERAS_ADDRESSES, ROHANS_ADDRESS } from './data/addresses.ts';
import { MEERA, ROHAN } from './data/people.ts';

export interface AddressBook {
  address: Address[];
  /** Where parcels go. */
  selectedAddressId: string;
}

const bookWith = (addresses: readonly Address[]): AddressBook => ({
  address: addresses.map((it) => ({ ...it })),
  selectedAddressId: addresses[0]!.id,
});

/** By customer's id. */
export const newAddressBooks = () =>
  new Map([
    [MEERA.id, bookWith(MEERAS_ADDRESSES)],
    [ROHAN.id, bookWith([ROHANS_ADDRESS])],
  ]);
